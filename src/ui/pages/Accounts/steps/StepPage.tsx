/*
 * Lays out one signup question: an optional counter, the title and the step's own content scroll
 * together, while the footer sits outside the scrolling part. It holds no state; the wizard's
 * steps hand in everything, including the toast and the scroll ref.
 */
import type { ReactNode, Ref } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import type { PageToast } from '@/ui/components/toast/usePageToast';

/**
 * The counter's `step` starts at zero and is raised by one for display, so step 0 with a stepSize
 * of 5 reads "1/5".
 */
interface Props {
  title: string;
  subTitle?: string;
  /** Where the wizard counts its steps aloud. */
  counter?: { step: number; stepSize: number };
  /**
   * Handed on to PageView, which places it with a bottom offset of 60.
   */
  toast?: PageToast;
  /** Stays below the scrolling part. */
  footer?: ReactNode;
  /**
   * Lets a step scroll its own page, for example to a field further down.
   */
  scrollRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

/** One question of a signup. */
export const StepPage = ({
  title,
  subTitle,
  counter,
  toast,
  footer,
  scrollRef,
  children,
}: Props) => (
  <PageView withKeyboard toast={toast} toastPosition={{ b: 60 }}>
    <ScrollView ref={scrollRef} style={Layout.fit} contentContainerStyle={styles.body}>
      {counter && (
        <Text style={styles.counter}>
          {counter.step + 1}/{counter.stepSize}
        </Text>
      )}
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      {children}
    </ScrollView>
    {footer && <View style={styles.footer}>{footer}</View>}
  </PageView>
);

const styles = {
  body: { paddingBottom: 24 },
  counter: Style({ t: 'b2-m', tx: 'center', mt: 8, tColor: Color.Grayscale_5 }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 16, mb: 8, tColor: Color.Grayscale_9 }),
  footer: { paddingTop: 12 },
  subTitle: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
