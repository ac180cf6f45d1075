/*
 * Opens a bottom sheet that lists the levels with the points they take. The rows are built from
 * the shared standards once, when the module loads, and the same element is passed as a parameter
 * at each opening. It therefore cannot depend on the member.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { standards } from '../shared/levels';

/**
 * The level is the key of its row, so `standards` may hold each level only once.
 */
const levelStandardBottomSheetBody = (
  <Column style={Style({ px: 16, pt: 24, pb: 16, g: 8 })}>
    {standards.map(({ level, points }) => (
      <Row
        key={level}
        style={Style({ flex: 'between', px: 16, py: 12, r: Radius.md, bgColor: Color.Grayscale_1 })}
      >
        <Text style={Style({ t: 'b1-m', tColor: Color.Grayscale_8 })}>{`레벨${level}`}</Text>
        <Text style={Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz })}>{points}</Text>
      </Row>
    ))}
  </Column>
);

/** How many points each level takes. */
export const showLevelStandardBottomSheet = (navigation: AppNavigation) =>
  navigation.navigate('SimpleBottomSheetModal', {
    title: '벨모과외 멤버십 레벨 기준',
    description: '멤버십 레벨은 납부한 이용요금만큼\n적립된 점수로 달성할 수 있습니다.',
    body: levelStandardBottomSheetBody,
    backButtonEnabled: true,
  });
