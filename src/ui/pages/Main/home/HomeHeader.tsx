import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { NoticeListState } from '@/state/atoms/session';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import type { HeaderOptions } from '@/ui/components/header/types';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Dot } from '@/ui/components/text/Dot';

const Logo = () => (
  <SizedImage
    source={AppAssets.images.logo.velmostudy.logo}
    width={85}
    height={19}
    accessibilityLabel="벨모과외"
  />
);

function Bell() {
  const navigation = useAppNavigation();
  const hasNew = useAtomValue(NoticeListState)?.some(({ isNew }) => isNew);
  return (
    <ThrottledPressable
      aria-label={hasNew ? '알림, 새 소식 있음' : '알림'}
      hitSlop={12}
      onPress={() => navigation.navigate('NoticePage')}
    >
      <VectorIcon name="notifications" size={24} />
      {hasNew && (
        <View style={styles.mark}>
          <Dot />
        </View>
      )}
    </ThrottledPressable>
  );
}

/** Known before the home is drawn, so that its header is drawn once. */
export const homeHeader = {
  headerTitle: () => <Logo />,
  headerRight: () => <Bell />,
} satisfies HeaderOptions;

const styles = StyleSheet.create({ mark: Style({ position: { t: 0, r: 0 } }) });
