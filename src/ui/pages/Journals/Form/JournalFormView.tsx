/*
 * Holds the form for a lesson's journal and sends it. The class and the lists of journals decide
 * which lesson it is about and its suggested date; the three blocks edit one shared form;
 * `writtenJournal` and `checkJournal` turn it into what is sent or into a message. The place of
 * the lesson follows the lists until something worth keeping is written, and is then fixed in
 * `begun`. After sending, the same button leads on instead of sending again.
 */
import { View } from 'react-native';

import { useWritten } from '@/platform/navigation';
import { journalsOf } from '@/rules/journal';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { useEscrowClass } from '@/state/hooks/useEscrowClass';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { formatWith } from '@/utils/date';
import { sameId } from '@/utils/ids';

import type { JournalFormParams } from '../params';
import { ContentBlock, HomeworkBlock, MessageBlock } from './blocks';
import { EscrowTargetUserProfile } from './EscrowTargetUserProfile';
import {
  checkJournal,
  emptyForm,
  isWorthKeeping,
  latestLessonDay,
  type JournalForm,
  writtenJournal,
} from './journalForm';
import { useSendJournal } from './useSendJournal';
import {
  type BegunPlace,
  defaultLessonDate,
  makeUpLessonDate,
  nextJournalPlace,
} from './nextJournal';

export function JournalFormView(params: JournalFormParams) {
  const { targetUser, classItem, sessionId } = params;
  const { toast, showToast } = usePageToast();
  const { class_: held, isLoading } = useEscrowClass(classItem.id);
  // The class from the route fills in until the held one comes, which then wins field by field.
  const class_ = { ...classItem, ...held };
  const { rows, missing } = useClassList(classLists.reports, classItem.id, {
    onRefused: showToast,
  });
  const journals = journalsOf(class_, rows);
  // A session id marks a make-up lesson, and the list of those is wanted only then.
  const isMakeUp = sessionId !== undefined;
  const { rows: makeUps = [] } = useClassList(classLists.before_settlement, classItem.id, {
    isWanted: isMakeUp,
  });
  const [form, setForm] = useWritten('form', () => emptyForm);
  const [chosen, setChosen] = useWritten(
    'day',
    (): { date: string; number: number } | undefined => undefined,
  );
  const { sent, send, goOn } = useSendJournal({ ...params, classItem: class_ }, showToast);

  const [begun, setBegun] = useWritten('begun', (): BegunPlace | undefined => undefined);
  // Once its journal is sent, from here or elsewhere, the lists tell of the lesson after it.
  const place = begun ?? { class_, ...nextJournalPlace(class_, journals) };
  // A failed list also counts as settled; otherwise a writer without a connection would go without
  // a fixed place until the send.
  const isSettled = !isLoading && (!missing || missing.hasFailed);
  // Setting state during render works here because `!begun` stops it after the first time; React
  // then renders again with the fixed place.
  if (!begun && isSettled && isWorthKeeping(form)) setBegun(place);
  const { number } = place;
  // Written past midnight, it still tells of the evening.
  const [dayOfOpening] = useWritten('opened', () => formatWith(new Date(), 'YYYY-MM-DD'));
  const lessons = [...(class_.plan?.sessions ?? []), ...makeUps];
  const makeUp = lessons.find(({ id }) => sameId(id, sessionId));
  const agreedDate = isMakeUp
    ? makeUpLessonDate(makeUp, dayOfOpening)
    : defaultLessonDate(place.class_, number, dayOfOpening);
  // A picked day belongs to the lesson number it was picked for. If the lists arrive and move the
  // place from 3 to 4, a day picked for 3 no longer counts and the agreed date returns.
  const lessonDate = chosen?.number === number ? chosen.date : agreedDate;
  const journal = writtenJournal(form, { lessonDate, number });
  const { systemMessage: failure } = checkJournal(form, journal, latestLessonDay());

  useLeaveQuestion({
    title: '수업일지 작성 화면을 나갈까요?',
    isNeeded: () => !sent && isWorthKeeping(form),
  });

  const block = {
    form,
    // Merges into the newest form, so two changes made before a render both survive.
    change: (fields: Partial<JournalForm>) => setForm((current) => ({ ...current, ...fields })),
  };
  function press() {
    // Comes before the check and the send, so a press after the journal is sent does not send it
    // again.
    if (sent) return goOn(sent);
    if (failure) return showToast(failure);
    // Has to precede the send: the sent journal joins the lists, and a place not yet fixed would
    // jump to the next lesson.
    setBegun(place);
    void send({ journal, place });
  }
  return (
    <PageView
      title="수업일지 작성"
      withKeyboard
      toast={toast}
      toastPosition={styles.toast}
      style={styles.page}
    >
      <ScrollView style={Layout.fit} contentContainerStyle={styles.blocks}>
        <EscrowTargetUserProfile
          targetUser={targetUser}
          classItem={place.class_}
          sessionReportSeq={number}
          isMakeupClass={isMakeUp}
          lessonDate={lessonDate}
          onSelectDate={(date) => setChosen({ date, number })}
        />
        <ContentBlock {...block} />
        <HomeworkBlock {...block} />
        <MessageBlock {...block} />
        <View style={styles.footer}>
          <TextButton
            title="일지 전송"
            disabled={!journal.homeworkGrade || !journal.content}
            disabledButtonPressable
            onPress={press}
          />
        </View>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  toast: { b: 76 },
  blocks: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, pt: 8, pb: 24, bgColor: Color.White }),
};
