/*
 * Fills the page with an invitation to write an introduction. The press runs the function from
 * `useStartIntroduction`, which takes `reload` to load once more before it settles for an empty
 * record.
 */
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/lists/EmptyView';

import { useStartIntroduction } from './useStartIntroduction';

export function NoIntroduction({ reload }: { reload: () => Promise<unknown> }) {
  const start = useStartIntroduction(reload);
  return (
    <EmptyView
      picture={AppAssets.images.illustration._80.no_write}
      title="작성된 선생님 소개서가 없습니다."
      text="선생님 소개서를 작성하고 과외요청을 받아보세요."
    >
      <TextButton title="선생님 소개서 작성" onPress={start} />
    </EmptyView>
  );
}
