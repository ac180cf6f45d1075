/*
 * Fills an empty list with a text that fits the chosen sub-tab, and with a button for finding a
 * tutor if the caller allows it.
 */
import { useAppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';
import type { SubTab } from '@/ui/hooks/goMyLessonListPage';

/**
 * Typed as a Record over SubTab, so adding a sub-tab fails to compile until it has a text here.
 */
const texts: Record<SubTab, string> = {
  wait_payment: '결제가 필요한 수업이 없어요',
  in_progress: '진행중인 수업이 없어요',
  finished: '종료된 수업이 없어요',
};

interface Props {
  tab: SubTab;
  /** The parent has nothing at all with this counterpart. */
  canSearch: boolean;
}

export function EmptyHistory({ tab, canSearch }: Props) {
  const navigation = useAppNavigation();
  // The button calls this through an arrow function, which keeps the press event out of its
  // arguments.
  const { goSearchTutor } = useSearchLesson(navigation);
  return (
    <EmptyView picture={AppAssets.images.illustration.noReport} title={texts[tab]}>
      {canSearch && (
        <TextButton title="과외선생님 찾기" isOutline onPress={() => goSearchTutor()} />
      )}
    </EmptyView>
  );
}
