/*
 * Gives sheets their common ground: a dimmed full screen, a card at its lower edge and the room to
 * leave below. SheetFrame stacks its children at the bottom above the keyboard and draws the toast
 * after them; SheetCard is meant to stand inside it. Both play an entry animation unless reduced
 * motion is asked for, and the frame starts the exit when it unmounts.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type ViewInstance, type ViewProps } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { keyboard } from '@/platform/keyboard';
import { layMainPageBeneath } from '@/platform/navigation';
import { animateExit } from '@/platform/sheetExit';
import { Color, Layout } from '@/theme';

import { AboveKeyboard } from '../layout/AboveKeyboard';
import { useModalCard } from '../layout/useModalCard';
import type { ToastPosition } from '../toast/Toast';
import type { PageToast } from '../toast/usePageToast';
import { useToast } from '../toast/useToast';

interface FrameProps {
  toast?: PageToast;
  toastPosition?: ToastPosition;
  children?: ReactNode;
}

/** The dimmed page beneath a sheet, and the sheet's toast. */
export function SheetFrame({ toast, toastPosition, children }: FrameProps) {
  const { Toast, showToast } = useToast();
  const { top } = useSafeAreaInsets();
  const screen = useRef<ViewInstance>(null);

  // The view is taken at mount and kept for the cleanup. Layout cleanups run within the commit
  // that removes the sheet; that of a plain effect may come later, when the view is already gone
  // from the screen.
  useLayoutEffect(() => {
    const view = screen.current;
    return () => animateExit(view);
  }, []);
  useEffect(layMainPageBeneath, []);
  // Runs again when the toast object changes, so the same message in a new object is shown once
  // more, while a render with the same object shows nothing new.
  useEffect(() => {
    if (toast) showToast(toast.message, toast.duration);
  }, [toast, showToast]);

  // The top inset is padding here, so even a card of full height stays below the system's bar.
  return (
    <Animated.View
      ref={screen}
      style={[styles.screen, useReducedMotion() ? undefined : styles.dimming]}
    >
      <AboveKeyboard enabled style={[styles.room, { paddingTop: top }]}>
        {children}
        <Toast {...toastPosition} />
      </AboveKeyboard>
    </Animated.View>
  );
}

/** What the system's bar takes at the lower edge, unless the keyboard covers it. */
export function useRoomBelow() {
  const { bottom } = useSafeAreaInsets();
  // With a bottom inset of 34 this gives 34 while no keyboard is up, and 0 while one is, since the
  // keyboard then covers that strip.
  return keyboard.useTop() === undefined ? bottom : 0;
}

/** The card that rises from the bottom edge. */
export function SheetCard({ style, ...props }: ViewProps) {
  // The caller's style comes last and so overrides the card's own, as FullSizeBottomSheet does
  // with its background.
  return (
    <Animated.View
      {...useModalCard()}
      style={[styles.card, useReducedMotion() ? undefined : styles.rising, style]}
      {...props}
    />
  );
}

/**
 * The keyframes below give only their start. The end is the view's own style, so the colour of the
 * scrim and the resting place of the card are each written once.
 */
const motion = { animationDuration: 250, animationTimingFunction: 'ease-out' } as const;

const styles = {
  ...StyleSheet.create({
    screen: { flex: 1, backgroundColor: Color.Scrim_50 },
    room: { ...Layout.fit, justifyContent: 'flex-end' },
    card: {
      flexShrink: 1,
      paddingVertical: 8,
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      backgroundColor: Color.White,
      outlineWidth: 0,
    },
  }),
  dimming: { ...motion, animationName: { from: { backgroundColor: Color.Transpanrent } } },
  rising: { ...motion, animationName: { from: { transform: [{ translateY: '100%' }] } } },
} as const;
