/*
 * Shows the requests it was given in a bottom sheet and hands the pressed one to the opener's
 * `onComplete`. Title and description may come with the params; otherwise they are filled in here,
 * the description with the member's nickname.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { ScrollView } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { LessonRequestListItem } from '../Rows/LessonRequestListItem';

/**
 * Stands for the height of one LessonRequestListItem with its margins. Nothing measures the rows,
 * so a change to their padding or lines has to be followed here.
 */
const ROW_HEIGHT = 136;
/** A third row that shows in part says that there are more. */
const MOST_ROWS = 2.5;

/** The requests of one member, of which one opens. */
export default function SelectUserLessonRequestModal() {
  // A missing list counts as empty and gives the body a height of 0.
  const {
    user,
    requests = [],
    onComplete,
    ...params
  } = useCheckedParams<'SelectUserLessonRequestModal'>('title', 'description');
  // The sheet closes first and the answer follows, so an opener that navigates in `onComplete`
  // does so without the sheet on top.
  const { closeAndAnswerLater } = useAnswer();
  const {
    title = '과외 모집공고 목록',
    description = `${user?.nickname ?? ''}님이 모집중인 공고입니다.\n제안 가능한 공고가 있는지 확인해보세요.`,
  } = params;
  // One request makes the body 136 high, two make 272, and three or more make 340 (136 × 2.5),
  // with the rest reached by scrolling.
  return (
    <BottomSheet
      title={title}
      description={description}
      bodyHeight={ROW_HEIGHT * (requests.length > 2 ? MOST_ROWS : requests.length)}
    >
      <ScrollView>
        {requests.map((request) => (
          <ThrottledPressable
            key={request.id}
            style={styles.row}
            onPress={() => closeAndAnswerLater(() => onComplete?.(request))}
          >
            <LessonRequestListItem {...request} user={user} />
          </ThrottledPressable>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = { row: Style({ bgColor: Color.White }) };
