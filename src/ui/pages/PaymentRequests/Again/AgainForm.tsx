import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { SubmitButton } from '../Form/SubmitButton';

interface Props {
  picture?: SizedImageProps['source'];
  title: string;
  /** Below the title. */
  notes?: ReactNode;
  /** What is still missing or wrong. */
  failure?: string;
  /** Runs once the tutor has looked at it all again. */
  onConfirm: () => void;
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** A request for money, to be corrected and sent once more. */
export function AgainForm({ picture, title, notes, failure, onConfirm, ref, children }: Props) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  return (
    <PageView withKeyboard style={Layout.noPadding} toast={toast} toastPosition={{ b: 76 }}>
      <ScrollView
        ref={ref}
        style={Layout.fit}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        <Column style={styles.header}>
          {picture && (
            <View style={styles.picture}>
              <SizedImage source={picture} size={100} />
            </View>
          )}
          <Text role="heading" aria-level={1} style={styles.title}>
            {title}
          </Text>
          {notes}
        </Column>
        <View style={styles.band} />
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <SubmitButton
          title="다시 결제 요청"
          failure={failure}
          showToast={showToast}
          onPress={() => navigation.navigate('PaymentRequestModal', { onConfirm })}
        />
      </View>
    </PageView>
  );
}

export const AgainNote = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = {
  header: Style({ px: 16, pt: 8, pb: 24 }),
  picture: Style({ item: 'center', mb: 16 }),
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_8 }),
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  band: Style({ h: 8, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, pt: 12, pb: 16 }),
};
