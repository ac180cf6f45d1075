/*
 * Shows one lesson's journal and offers what the reader may do with it. `useJournal` fetches the
 * journal and `useEscrowClass` the class; both feed the hooks that carry out answers and deletion.
 * A parent gets the buttons to confirm or deny while the journal is unanswered, a tutor gets the
 * delete button once it is canceled and was not settled automatically. Messages from the three
 * journal hooks share one page toast.
 */
import { useScreenParams } from '@/platform/navigation';
import { counterpartOf } from '@/rules/class';
import { isAnswered } from '@/rules/journal';
import { useEscrowClass } from '@/state/hooks/useEscrowClass';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { Column } from '@/ui/components/layout/Column';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { contentText, homeworkText } from '../journalTexts';
import { JournalHead } from './JournalHead';
import { useDeleteJournal } from './useDeleteJournal';
import { useJournal } from './useJournal';
import { useJournalAnswers } from './useJournalAnswers';

interface SectionProps {
  title: string;
  /**
   * An undefined entry is skipped, while an empty string would still be drawn as a text of its
   * own, so the page turns blanks into undefined or a filler.
   */
  texts: (string | undefined)[];
}

const Section = ({ title, texts }: SectionProps) => (
  <Column style={styles.section}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {texts.map(
      (text, index) =>
        text !== undefined && (
          <Text key={index} style={styles.text}>
            {text}
          </Text>
        ),
    )}
  </Column>
);

/**
 * How a lesson went, as its tutor has told it. The parent confirms it, or says that there was none.
 */
export default function SessionReportDetailPage() {
  const { classId, sessionId, ...params } = useScreenParams<'SessionReportDetailPage'>();
  const { isTutor } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { journal, missing } = useJournal(classId, sessionId, showToast);
  const { class_ } = useEscrowClass(classId);
  // A link names no member, and a reload only the id.
  const known = class_ && counterpartOf(class_, { isTutor });
  // What the opener passed wins over the class, field by field. With neither, this is an empty
  // object, so the head can be drawn before the class has come.
  const targetUser = { ...known, ...params.targetUser };
  const answers = useJournalAnswers({ journal, class_, targetUser, showToast });
  // `params` brings `onDeleted` from the opener, which hears of the deletion before this page
  // closes.
  const askToDelete = useDeleteJournal({ journal, classId, sessionId, showToast, ...params });

  // Stands after the hooks, since React needs them to run in the same order on each render.
  // `useJournal` copes with undefined ids by staying disabled.
  if (classId === undefined || sessionId === undefined) return <MissingPage />;

  // Before the journal has come these are undefined and `images` is an empty list, so the delete
  // button stays hidden too.
  const { comment, images = [], etcContent, state, autoSettledAt } = journal ?? {};
  // An automatic payment does not end the parent's turn: a journal with `autoSettledAt` but no
  // answer can still be confirmed, under a title that no longer speaks of a payment. If the
  // counterpart has left, the buttons are not offered.
  const canAnswer = !isTutor && journal && !isAnswered(journal) && !targetUser.deletedAt;
  return (
    <PageView title="수업일지" toast={toast} toastPosition={styles.toast} style={styles.page}>
      <ScrollView style={Layout.fit}>
        <JournalHead journal={journal} targetUser={targetUser} isTutor={isTutor} />
        {missing && <NotLoaded {...missing} title="일지를 불러오지 못했어요" />}
        {journal && (
          <>
            <Section title="숙제 수행 정도" texts={[homeworkText(journal.homeworkGrade)]} />
            <Section
              title="수업 내용"
              texts={[contentText(journal.content), etcContent || undefined]}
            />
            <Section title="전달사항" texts={[comment?.trim() ? comment : '없음']} />
            {images.length > 0 && (
              <Column style={styles.photos}>
                <PhotoStrip photos={images.filter(({ fileUrl }) => fileUrl)} />
              </Column>
            )}
          </>
        )}
      </ScrollView>
      {canAnswer && (
        <Column style={styles.footer}>
          <UnderlineTextButton
            title="이 수업은 진행되지 않았어요"
            color={Color.Grayscale_6}
            style={styles.link}
            onPress={answers.refuse}
          />
          <TextButton
            title={autoSettledAt ? '확인 완료' : '확인 완료(수업료 정산)'}
            onPress={answers.confirm}
          />
        </Column>
      )}
      {isTutor && state === 'canceled' && !autoSettledAt && (
        <Column style={styles.footer}>
          <TextButton title="일지 삭제" buttonColor={Color.ZidudiVov} onPress={askToDelete} />
        </Column>
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  toast: { b: 70 },
  section: Style({ px: 16, pt: 24, g: 8 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  photos: Style({ px: 16, py: 24 }),
  link: Style({ self: 'center' }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 12 }),
};
