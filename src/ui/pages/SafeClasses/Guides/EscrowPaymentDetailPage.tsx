/*
 * Explains safe payment, with the role of the user choosing three things together: the guide, the
 * button's title and where the button leads. Tutors go to their lesson settings, others to the
 * form for a new request.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

import { GuideForParents } from './GuideForParents';
import { GuideForTutors } from './GuideForTutors';

/** What safe payment is, told to the role that reads. */
export default function EscrowPaymentDetailPage() {
  const navigation = useAppNavigation();
  // The button shows unless it is turned off. The value is compared as text below, so both false
  // and the string 'false' hide it, while a missing parameter counts as true.
  const { buttonVisible = true } = useScreenParams<'EscrowPaymentDetailPage'>();
  const { isTutor } = useLoginUser({ required: false });
  return (
    <PageView style={styles.page}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
        {isTutor ? <GuideForTutors /> : <GuideForParents />}
      </ScrollView>
      {String(buttonVisible) !== 'false' && (
        <TextButton
          title={isTutor ? '안심결제 설정 변경하기' : '안심결제로 공고 만들기'}
          style={styles.footer}
          onPress={() =>
            isTutor
              ? navigation.navigate('MyLessonTutorDetailPage', {})
              : navigation.navigate('LessonRequestFormPage', {})
          }
        />
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8 }),
  footer: Style({ px: 16, pt: 12, pb: 16, bgColor: Color.White }),
};
