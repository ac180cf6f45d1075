import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export const AddCareer = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.block}>
    <Text style={styles.text}>
      {'벨모과외에서 과외를 구한 경력 외\n외부에서 진행한 수업 활동을 작성해주세요'}
    </Text>
    <Row style={styles.button} onPress={onPress}>
      <VectorIcon name="add" size={18} color={Color.ZuzodiRizuz_D1} />
      <Text style={styles.title}>경력 추가</Text>
    </Row>
  </View>
);

const styles = {
  block: Style({ px: 16, py: 24, g: 16, bb: 8, bColor: Color.Grayscale_1, bgColor: Color.White }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
  button: Style({ flex: 'center', g: 4, py: 12, b: 1, r: 8, bColor: Color.ZuzodiRizuz_D1 }),
  title: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
