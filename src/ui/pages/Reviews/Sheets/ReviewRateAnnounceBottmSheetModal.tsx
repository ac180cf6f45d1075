/*
 * Shows the share of a tutor's agreed lessons that got a review, with a sentence on how it is
 * counted and a link to the guide. The figure arrives ready in the params and is neither
 * calculated nor fetched here.
 */
import { useCheckedParams } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { GuidePageButtons } from './GuidePageButtons';

export default function ReviewRateAnnounceBottmSheetModal() {
  // Already a percentage and not a fraction: 85 is shown as "85%". When it is left out the sheet
  // shows 0%.
  const { reviewPercent = 0 } = useCheckedParams<'ReviewRateAnnounceBottmSheetModal'>();
  return (
    <BottomSheet title="이 선생님의 후기 지표" backButtonEnabled={false}>
      <Box style={styles.box}>
        <Row style={styles.line}>
          <Text style={styles.title}>성사대비 후기 등록률</Text>
          <Text style={styles.rate}>{reviewPercent}%</Text>
        </Row>
        <Text style={styles.text}>
          성사된 수업 대비 후기를 등록한 비율로 2018년 6월 12일 이후에 성사된 건에 대해서만
          계산됩니다.
        </Text>
      </Box>
      <GuidePageButtons title="자세히 알아보기" page={settings.guides.reviewRate} />
    </BottomSheet>
  );
}

/**
 * `line` pushes the title and the figure to opposite ends, and `rate` frames the figure as a small
 * bordered badge.
 */
const styles = {
  box: Style({ mx: 16, mt: 24 }),
  line: Style({ flex: 'between' }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  rate: Style({
    t: 'b2-m',
    px: 8,
    py: 2,
    r: 4,
    b: 1,
    bColor: Color.ZuzodiRizuz_D2,
    bgColor: Color.White,
    tColor: Color.ZuzodiRizuz_D2,
  }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
