import { Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { DotText } from '@/ui/components/text/DotText';

/** Which fee counts once a trial has gone on. */
export const ConversionNote = () => (
  <Box style={box}>
    <DotText>앞으로 선생님께 지불할 1개월 기준의 수업료를 입력해주세요.</DotText>
    <DotText>
      예) 시범과외를 5만원에 진행한 후, 1개월 기준 40만원의 정규과외를 진행하기로 했다면 수업료는
      40만원으로 입력해주세요.
    </DotText>
  </Box>
);

const box = Style({ mt: 12 });
