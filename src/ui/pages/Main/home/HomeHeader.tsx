import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { UserNotice } from '@/records/notification';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { HeaderTitle } from '@/ui/components/header/HeaderTitle';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Dot } from '@/ui/components/text/Dot';

export function HomeHeader({ notices = [] }: { notices?: UserNotice[] }) {
  const navigation = useAppNavigation();
  const hasNew = notices.some(({ isNew }) => isNew);
  return (
    <>
      <HeaderTitle>
        <SizedImage
          source={AppAssets.images.logo.velmostudy.logo}
          width={85}
          height={19}
          accessibilityLabel="벨모과외"
        />
      </HeaderTitle>
      <HeaderRight dependency={[notices]}>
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
      </HeaderRight>
    </>
  );
}

const styles = StyleSheet.create({ mark: Style({ position: { t: 0, r: 0 } }) });
