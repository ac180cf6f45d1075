/*
 * Frames a form's fields in a scrolling page and puts the button that ends it in the header. The
 * form owns its values and passes down what is missing, and this decides whether a press finishes
 * the form or tells of the gap.
 */
import { type ReactNode, useEffect } from 'react';

import { layMainPageBeneath } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { HeaderTextButton } from '@/ui/components/header/HeaderTextButton';
import { PageView, type PageViewProps } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

interface Props extends Pick<PageViewProps, 'title' | 'toast'> {
  /** Every value that the button in the header works with. */
  dependency: readonly unknown[];
  onComplete: () => void;
  /** What the form still lacks. The button then looks pale, and tells. */
  missing?: string;
  /**
   * Needed along with `missing` to hold the form back: with `missing` alone the button stays
   * enabled, and a press runs `onComplete`.
   */
  onMissing?: (message: string) => void;
  children?: ReactNode;
}

/** A form that "완료" in the header ends. */
export function FormPage({
  title,
  toast,
  dependency,
  onComplete,
  missing,
  onMissing,
  children,
}: Props) {
  // The empty list runs this once on mount. The function is passed directly, so whatever it
  // returns is what React takes as the cleanup.
  useEffect(layMainPageBeneath, []);
  return (
    <PageView
      title={title}
      withKeyboard
      toast={toast}
      toastPosition={{ b: 60 }}
      style={styles.page}
    >
      <HeaderRight dependency={dependency}>
        <HeaderTextButton
          name="완료"
          disabled={!!missing && !!onMissing}
          onDisabledPress={() => missing && onMissing?.(missing)}
          onPress={onComplete}
        />
      </HeaderRight>
      <ScrollView
        style={Layout.fit}
        contentContainerStyle={styles.fields}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: { padding: 0 },
  fields: Style({ g: 24, px: 16, pt: 20, pb: 40 }),
};
