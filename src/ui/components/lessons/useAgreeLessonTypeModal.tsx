/*
 * Opens a consent dialog with a title and terms chosen by lesson type, and calls `onAgreed` when
 * the answer is yes. The hook keeps no state and hands out a function of the module, which
 * therefore stays the same from render to render.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { LessonType } from '@/records/matching';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { DotText } from '@/ui/components/text/DotText';

const texts = {
  short_term: {
    title: '1개월 미만의 초단기 과외를 진행하시는 경우에만 동의해주세요',
    terms: [
      '첫 수업일 이전에 합의된 과외진행 기간이 1개월 미만인 경우에만 수업료의 15%를 이용요금으로 부과하고 있어요.',
      '초단기 과외 진행 후 1개월 이상의 과외로 전환되는 경우, 기본요금으로 추가납부를 진행해주셔야 해요.',
    ],
  },
  demo_class: {
    title: '시범과외를 진행하시는 경우에만 동의해주세요',
    terms: [
      '시범과외만 진행한 경우 수업료의 15%를 이용요금으로 부과하고 있어요.',
      '시범과외 진행 후 정규 과외로 전환되는 경우, 기본요금으로 추가납부를 진행해주셔야 해요.',
    ],
  },
};

const Terms = ({ terms }: { terms: readonly string[] }) => (
  <Box style={top}>
    {terms.map((term) => (
      <DotText key={term}>{term}</DotText>
    ))}
  </Box>
);

function showLessonTypeAgree(
  navigation: AppNavigation,
  lessonType: LessonType,
  onAgreed: () => void,
) {
  // 'short_term' picks its own texts and any other type those of 'demo_class', so the lookup never
  // comes up empty.
  const { title, terms } = texts[lessonType === 'short_term' ? lessonType : 'demo_class'];
  ShowDialog(navigation, {
    title,
    description:
      '사실과 다를 경우 이용계약 위반이 될 수 있으니, \n내용을 꼭 확인하고 진행해주세요.',
    body: <Terms terms={terms} />,
    // A refusal calls nothing, so the caller isn't told of it.
    onCompleteAgree: (isAgreed) => isAgreed && onAgreed(),
  });
}

/** Trials and short courses cost the tutor more: asks for consent to it. */
export const useAgreeLessonTypeModal = () => ({ showLessonTypeAgree });

const top = { marginTop: 16 };
