import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { LinkBand } from '@/ui/components/search/LinkBand';
import type { useTooltip } from '@/ui/components/tooltip/useTooltip';

/** Room for the explanation, so that it covers nothing that can be pressed. */
const ROOM = 80;

/** Academies read the introduction that the tutor has written for students and parents. */
export function ProfileBand() {
  const navigation = useAppNavigation();
  return (
    <LinkBand
      icon="person"
      title="구직설정 및 내 소개서 관리"
      onPress={() => navigation.navigate('MyLessonTutorDetailPage')}
    />
  );
}

/** The same with a bubble that says so, until it has been read once. */
export const ExplainedProfileBand = ({ tip }: { tip: ReturnType<typeof useTooltip> }) => (
  <View
    ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}
    style={[styles.band, tip.getTooltipVisibility(0) && { paddingBottom: ROOM }]}
  >
    <View
      ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
      onLayout={() => tip.setDisplayArea(0)}
    >
      <ProfileBand />
      {tip.renderTooltip(
        0,
        '과외찾기에서 사용하는 선생님 소개서가\n학원강사 지원에도 사용됩니다',
        'bottom',
        0.04,
        0.8,
        1,
        '내 선생님 소개서 관리',
      )}
    </View>
  </View>
);

const styles = { band: Style({ z: 1, bgColor: Color.Grayscale_1 }) };
