import { rootNavigation } from '@/platform/navigation';

import { TextButton } from '../buttons/TextButton';
import { quiet } from '../buttons/looks';
import { PageMessage } from '../layout/PageMessage';

interface Props {
  /** It has come, but can't be drawn: the line is fine. */
  isLoaded?: boolean;
  onRetry: () => void;
}

/** Stands where a page could not be loaded or drawn. */
export const UnopenedPage = ({ isLoaded, onRetry }: Props) => (
  <PageMessage
    title="화면을 열지 못했어요"
    text={isLoaded ? '잠시 후 다시 시도해 주세요.' : '인터넷 연결을 확인하고\n다시 시도해 주세요.'}
  >
    <TextButton title="다시 시도" onPress={onRetry} />
    {rootNavigation.canGoBack() && (
      <TextButton title="돌아가기" {...quiet} onPress={rootNavigation.goBack} />
    )}
  </PageMessage>
);
