import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { TextButton } from '../buttons/TextButton';
import { LoadingPicture } from '../loaders/LoadingPicture';
import { Column } from '../layout/Column';
import { EmptyView } from './EmptyView';

interface Props {
  title?: string;
  hasFailed: boolean;
  reload: () => unknown;
}

/** Stands in the place of rows that have not come: an empty list would tell a wrong story. */
export const MissingRows = ({ title = '목록을 불러오지 못했어요', hasFailed, reload }: Props) =>
  hasFailed ? (
    <EmptyView
      picture={AppAssets.images.illustration.noWrite}
      title={title}
      text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}
    >
      <TextButton title="다시 시도" style={styles.retry} onPress={reload} />
    </EmptyView>
  ) : (
    <Column style={styles.loading}>
      <LoadingPicture />
    </Column>
  );

const styles = {
  retry: Style({ mt: 16 }),
  loading: Style({ item: 'center', py: 60 }),
};
