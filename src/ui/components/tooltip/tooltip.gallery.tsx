/*
 * Shows explanations in the gallery: one through `ExplainedTitle`, and two bubbles, below and
 * above, through `Anchored`, which wires `useTooltip` by hand.
 */
import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { CText } from '../text/CText';
import type { Placement } from './bubble';
import { ExplainedTitle } from './ExplainedTitle';
import { useTooltip } from './useTooltip';

const room = Style({ h: 110, layout: ['start'], flex: 'center', z: 1 });
const anchor = Style({ g: 4, z: 1 });

/**
 * The parent ref and the anchor ref must both be set for the layout call to measure the anchor.
 * `ratios` are spread into `renderTooltip` in its order: left, top, triangle.
 */
function Anchored({ placement, ratios = [] }: { placement: Placement; ratios?: number[] }) {
  const tip = useTooltip(1);
  return (
    <View style={room} ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}>
      <Row
        style={anchor}
        ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
        onLayout={() => tip.setDisplayArea(0)}
        onPress={() => tip.updateTooltipVisibility(0)}
      >
        <CText>눌러 보세요</CText>
        <VectorIcon name="information-circle-outline" size={18} />
        {tip.renderTooltip(
          0,
          '학교 인증을 마친 선생님에게만\n이 표시가 보여요.',
          placement,
          ...ratios,
        )}
      </Row>
    </View>
  );
}

export default {
  title: '말풍선',
  items: [
    {
      name: 'ExplainedTitle',
      // The explanation has two lines, so the opened title keeps 2 * 18 + 32 = 68 free beneath it.
      render: () => (
        <ExplainedTitle
          title="1개월 차 정산현황"
          explanation={'첫 달 수업료는 이용요금이\n제외된 후 정산됩니다.'}
        />
      ),
    },
    { name: '아래', render: () => <Anchored placement="bottom" ratios={[0]} /> },
    { name: '위', render: () => <Anchored placement="top" ratios={[0, 2.6, 1]} /> },
  ],
} satisfies GallerySection;
