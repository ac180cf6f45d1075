import { useAppNavigation } from '@/platform/navigation';

import { TextButton } from '../buttons/TextButton';
import { PageMessage } from './PageMessage';

/** For a page that a link opened without telling what to show. */
export function MissingPage() {
  const navigation = useAppNavigation();
  return (
    <PageMessage title="내용을 찾을 수 없어요" text={'주소가 바뀌었거나\n삭제된 내용일 수 있어요.'}>
      <TextButton title="홈으로 가기" onPress={() => navigation.resetTo('MainPage')} />
    </PageMessage>
  );
}
