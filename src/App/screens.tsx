import { type ComponentType, lazy, type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RouteRow } from '@/platform/navigation';
import { Color } from '@/theme';

const components = new Map<string, ComponentType>();

const page = (
  <View
    style={[StyleSheet.absoluteFill, { backgroundColor: Color.White }]}
    accessibilityRole="none"
  />
);

/** The screen of a row, whose file is imported when it first opens. */
export function screenOf(name: string, row: RouteRow): ComponentType {
  const known = components.get(name);
  if (known) return known;
  const isModal = row.group === 'modal';
  const unbuilt = isModal ? () => import('./UnbuiltSheet') : () => import('./UnbuiltPage');
  const load = row.load ?? unbuilt;
  const Screen = lazy(load as () => Promise<{ default: ComponentType }>);
  // The page beneath stays visible while a dialog's file arrives.
  const waiting: ReactElement | null = isModal ? null : page;
  const Component = () => (
    <Suspense fallback={waiting}>
      <Screen />
    </Suspense>
  );
  Component.displayName = name;
  components.set(name, Component);
  return Component;
}
