/*
 * Tells that a list is empty, and for a few categories points to a partner's web page instead.
 */
import { settings } from '@/settings';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { Utility } from '@/utils/Utility';

const picture = AppAssets.images.illustration._80.empty_folder;

/** Problems that are twins of those in a workbook: a partner makes them. */
const TWINS = [7649, 7650, 7651];

/**
 * Some callers give no id. Then includes finds nothing and the plain message appears; the
 * exclamation mark only satisfies the type check.
 */
export const NoFiles = ({ categoryId }: { categoryId?: number }) =>
  TWINS.includes(categoryId!) ? (
    <EmptyView
      picture={picture}
      title={'교재의 쌍둥이문제와 유사문제는\n부두 문제은행에서 찾아보실 수 있어요.'}
    >
      <TextButton
        title="부두 문제은행 바로가기"
        isOutline
        buttonColor={Color.ZuzodiRizuz_D1}
        onPress={() => Utility.OpenURL(`${settings.servers.WebServer}/content/partner/2`)}
      />
    </EmptyView>
  ) : (
    <EmptyView picture={picture} title="자료가 없어요!" />
  );
