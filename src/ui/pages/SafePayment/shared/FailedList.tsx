import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/layout/EmptyView';

/** Stands in the place of a list that did not come: an empty one would tell a wrong story. */
export const FailedList = ({ reload }: { reload: () => unknown }) => (
  <EmptyView
    picture={AppAssets.images.illustration.noWrite}
    title="목록을 불러오지 못했어요"
    text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}
  >
    <TextButton title="다시 시도" style={styles.retry} onPress={reload} />
  </EmptyView>
);

const styles = { retry: Style({ mt: 16 }) };
