/*
 * Frames a form for correcting a payment request, with a title and notes above and a submit button
 * below. The fields come from the caller as children, and so does `failure`, the reason why the
 * request can't be sent yet. Submitting opens a confirmation modal, and `onConfirm` runs from
 * there, not from the button itself.
 */
import type { ComponentProps, ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { RequestFrame } from '../Form/RequestFrame';
import { SubmitButton } from '../Form/SubmitButton';

/**
 * Takes what RequestFrame takes, apart from the header and footer, which are filled in here. The
 * rest, such as children and a ref, is passed straight through.
 */
interface Props extends Omit<ComponentProps<typeof RequestFrame>, 'header' | 'footer'> {
  title: string;
  /** Below the title. */
  notes?: ReactNode;
  /** What is still missing or wrong. */
  failure?: string;
  /** Runs once the tutor has looked at it all again. */
  onConfirm: () => void;
}

/** A request for money, to be corrected and sent once more. */
export function AgainForm({ title, notes, failure, onConfirm, ...frame }: Props) {
  const navigation = useAppNavigation();
  // The toast is drawn by the page but triggered by the submit button, so both get their part from
  // this one hook.
  const { toast, showToast } = usePageToast();
  return (
    <PageView withKeyboard style={Layout.noPadding} toast={toast} toastPosition={{ b: 76 }}>
      <RequestFrame
        {...frame}
        header={
          <>
            <Text role="heading" aria-level={1} style={styles.title}>
              {title}
            </Text>
            {notes}
          </>
        }
        footer={
          <SubmitButton
            title="다시 결제 요청"
            failure={failure}
            showToast={showToast}
            onPress={() => navigation.navigate('PaymentRequestModal', { onConfirm })}
          />
        }
      />
    </PageView>
  );
}

export const AgainNote = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = {
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_8 }),
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
};
