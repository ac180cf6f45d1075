import { type ReactNode, useEffect } from 'react';

import { layMainPageBeneath } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView, type PageViewProps } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

interface Props extends Pick<PageViewProps, 'title' | 'toast'> {
  /** All that is written. Who goes back with changes is asked first. */
  values: readonly unknown[];
  /** By now nothing would be lost. */
  isSaved?: boolean;
  onComplete: () => void;
  /** What the form still lacks. The button then looks pale, and tells. */
  missing?: string;
  onMissing?: (message: string) => void;
  children?: ReactNode;
}

/** A form that "완료" in the header ends. */
export function FormPage({
  title,
  toast,
  values,
  isSaved,
  onComplete,
  missing,
  onMissing,
  children,
}: Props) {
  useEffect(layMainPageBeneath, []);
  useUnsavedQuestion(values, isSaved);
  return (
    <PageView
      title={title}
      withKeyboard
      toast={toast}
      toastPosition={{ b: 60 }}
      style={styles.page}
    >
      <HeaderAction
        disabled={!!missing && !!onMissing}
        onDisabledPress={() => missing && onMissing?.(missing)}
        onPress={onComplete}
      />
      <ScrollView
        style={Layout.fit}
        contentContainerStyle={styles.fields}
        keyboardDismissMode="on-drag"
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
