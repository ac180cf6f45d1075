/*
 * Holds the lesson request while it is written and lays out the blocks that edit it. Each block
 * reads the shared `form` and sends back just the fields it changes, which `changeForm` merges.
 * `opened` is kept beside the form as the point of comparison for leaving and saving. The button
 * first runs the checks, and only a form that passes them goes to `useSaveRequest`.
 */
import { useWritten } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { useSystemCode } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import {
  BudgetBlock,
  CommentBlock,
  RegionBlock,
  ScheduleBlock,
  SubjectBlock,
} from './LessonBlocks';
import { MemberBlock } from './MemberBlock';
import { PaymentBlock } from './PaymentBlock';
import {
  changeForm,
  checkForm,
  checkTrack,
  isWorthKeeping,
  type OpenedRequest,
  openRequest,
  type RequestForm,
  startForm,
} from './requestForm';
import { MethodBlock, StateBlock, StudentBlock } from './StudentBlocks';
import { TitleBlock } from './TitleBlock';
import { useSaveRequest } from './useSaveRequest';

/** What each block gets: the request being written, and a way to change its own fields. */
export interface BlockProps {
  form: RequestForm;
  change: (fields: Partial<RequestForm>) => void;
}

interface Props {
  title: string;
  /**
   * May carry preset fields without an id; it is the id that makes it an edit.
   */
  request?: OpenedRequest;
  user: LoginUser;
}

export function RequestFormView({ title, request, user }: Props) {
  const { userRole } = user;
  const { lessonGrades } = useSystemCode();
  // `opened` and `form` are made together and must stay together. Subjects and address are shared
  // by reference, and later comparisons go by identity, so an `opened` built afresh from other
  // objects would make untouched fields look changed.
  const [{ opened, form }, setWritten] = useWritten('request', () => {
    const first = openRequest(request);
    return { opened: first, form: startForm(first, user) };
  });
  const { toast, showToast } = usePageToast();
  const save = useSaveRequest(opened);
  const action = opened.id ? '수정' : '등록';
  useLeaveQuestion({
    title: `공고 ${action} 화면을 나갈까요?`,
    // Changing just the track or the schedule note does not bring up the question;
    // `isWorthKeeping` leaves both out.
    isNeeded: () => isWorthKeeping(form, opened),
  });

  const { isSuccess: isComplete, systemMessage } = checkForm(form, userRole);
  const complete = () => {
    // The button can be pressed while it looks disabled, so that this toast can name the first
    // unanswered field.
    if (systemMessage) return showToast(systemMessage);
    // A grade that is not in the code table gives an empty list of tracks, and `checkTrack` then
    // asks for none.
    const grade = lessonGrades.find(({ id }) => id === form.lessonGradeId);
    const track = checkTrack(form, grade?.departments ?? []);
    if (track.systemMessage) return showToast(track.systemMessage);
    // Reached only after both checks; the result is not awaited, as nothing here depends on it.
    void save(form);
  };

  const block: BlockProps = {
    form,
    // Works from the held value, not the rendered `form`, so a second change before the next
    // render does not undo the first. `opened` is carried over untouched.
    change: (fields) =>
      setWritten((held) => ({ ...held, form: changeForm(held.form, fields, userRole) })),
  };
  return (
    <PageView
      title={title}
      withKeyboard
      keyboardAutoDismiss={false}
      toast={toast}
      toastPosition={{ b: 60 }}
      style={styles.page}
    >
      <ScrollView
        style={Layout.fit}
        contentContainerStyle={styles.blocks}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
      >
        {!!opened.id && <MemberBlock user={user} />}
        <TitleBlock {...block} />
        <StateBlock {...block} />
        <StudentBlock {...block} />
        <MethodBlock {...block} />
        <SubjectBlock {...block} />
        <RegionBlock {...block} />
        <ScheduleBlock {...block} />
        <BudgetBlock {...block} />
        <PaymentBlock {...block} userRole={userRole} />
        <CommentBlock {...block} />
      </ScrollView>
      <TextButton
        title={action}
        disabled={!isComplete}
        disabledButtonPressable
        style={styles.footer}
        onPress={complete}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  blocks: Style({ g: 8, pb: 8 }),
  footer: Style({ px: 16, py: 12, bt: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
};
