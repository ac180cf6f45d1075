/*
 * Lets a tutor write an application letter and send it for the job given in the page's params. The
 * text lives in one state value, which the comment box edits and the page of saved letters can
 * fill through setValue. Sending goes through take from useTakeJob; once that succeeds, the page
 * goes back and then calls the opener's onComplete. Until then the page stays with its text, so a
 * failed attempt loses nothing.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { FormFooter } from '@/ui/components/forms/FormFooter';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { TakeTextButton } from '@/ui/components/savedTexts/TakeTextButton';
import { DotText } from '@/ui/components/text/DotText';
import { CommentBox } from '@/ui/components/writing/CommentBox';
import { useTakeJob } from '@/ui/hooks/useTakeJob';

const placeholder =
  '내 장점을 어필할 수 있는 간단한 소개글을 작성해주세요.\n학원강사 경력을 작성해주시면 지원시 도움이 됩니다.';

/** The letter with which a tutor applies for a job. */
export default function JobOfferFormPage() {
  const navigation = useAppNavigation();
  // Without a jobOffer the empty default lets the page draw with no title or academy, and
  // jobOfferId is undefined.
  const { jobOffer = {}, onComplete } = useCheckedParams<'JobOfferFormPage'>();
  const { job_offer_id: jobOfferId, title, velmoacademy: academy } = jobOffer;
  // An empty string means nothing to send: it disables the button and stops the mutation.
  const [value, setValue] = useState('');
  // Handed to CommentBox as its page, so the box can reach the scroll view that it sits in.
  const body = useRef<ScrollViewInstance>(null);
  const take = useTakeJob(jobOfferId);

  // Asks before the page is left, since the letter is held nowhere but in this component's state.
  useLeaveQuestion({
    title: '공고 지원을 포기하실건가요?',
    description: '입력하신 내용이 모두 삭제됩니다.',
    leaveTitle: '지원 포기',
  });
  // Shares its key, 'take_job' with the job's id, with the accept action of BottomBar, as both
  // take the same job.
  const { mutate: send } = useSyncMutation(['take_job', jobOfferId], async () => {
    // Take must be awaited: a falsy result ends here, before going back and before onComplete,
    // which the opener uses to report success.
    if (!value || !(await take(value))) return;
    navigation.goBack();
    onComplete?.();
  });

  // The 300 given to the footer is a recommendation, not a limit: a letter of one character
  // already enables the button. Opening the saved letters passes setValue as their onComplete, so
  // a chosen text replaces what was typed instead of being added to it.
  return (
    <PageView title="공고 지원" withKeyboard keyboardAutoDismiss={false} style={styles.page}>
      <ScrollView ref={body} style={Layout.fit} contentContainerStyle={styles.body}>
        <Row style={styles.head}>
          <UrlImage
            url={academy?.logo_url}
            size={40}
            radius={20}
            defaultSource={AppAssets.images.thumbnail._1_by_1.lg_image_blank}
          />
          <Column style={Layout.fit}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.academy}>{academy?.name}</Text>
          </Column>
        </Row>
        <Column style={styles.notes}>
          <DotText>작성하신 내용은 학원과의 1:1 상담 메시지로 전달됩니다.</DotText>
          <DotText>공고 지원시, 선생님의 프로필도 함께 전송됩니다.</DotText>
        </Column>
        <CommentBox
          label="지원서"
          placeholder={placeholder}
          value={value}
          onChange={setValue}
          page={body}
        />
      </ScrollView>
      <FormFooter textLength={value.length} recommendedTextLength={300} style={styles.footer}>
        <TakeTextButton
          onPress={() => navigation.navigate('JobOfferBookmarkPage', { onComplete: setValue })}
        />
      </FormFooter>
      <TextButton
        title="지원하기"
        disabled={!value}
        style={styles.button}
        onPress={() => void send()}
      />
    </PageView>
  );
}

/**
 * The page has no padding of its own, so that the grey head reaches both edges; head, notes,
 * footer and button each bring their 16 at the sides.
 */
const styles = {
  page: Style({ p: 0 }),
  body: Style({ grow: 1 }),
  head: Style({ px: 16, py: 12, g: 12, bgColor: Color.Grayscale_1 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  academy: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  notes: Style({ px: 16, pt: 16, g: 4 }),
  footer: Style({ px: 16, pt: 8 }),
  button: Style({ mx: 16, my: 12 }),
};
