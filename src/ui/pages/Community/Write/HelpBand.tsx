import { useEffect, useState } from 'react';

import { keyboard } from '@/platform/keyboard';
import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenHelpCentre } from '@/ui/components/web/openers';

/**
 * True from when the keyboard has closed until somebody writes again. `field` is for each text
 * field.
 */
export function useWritingRest() {
  const [isResting, setResting] = useState(false);
  useEffect(() => keyboard.onClosed(() => setResting(true)), []);
  const end = () => setResting(false);
  // The back key of a phone closes the keyboard, and the field keeps the focus.
  return { isResting, field: { onFocus: end, onTouchStart: end } };
}

/** Many ask their colleagues what the service itself has answered. */
export function HelpBand() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  return (
    <Row style={styles.band} onPress={() => OpenHelpCentre(navigation, user?.userRole)}>
      <Column style={Layout.fit}>
        <Text style={styles.title}>잠깐! 벨모과외 이용방법 또는 정책이 궁금하신가요?</Text>
        <Text style={styles.text}>
          궁금증 해결센터에서 정확한 답변을 더 빠르게 확인할 수 있어요!
        </Text>
      </Column>
      <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
    </Row>
  );
}

const styles = {
  band: Style({ mx: 16, my: 8, p: 12, g: 8, r: Radius.md, bgColor: Color.ZuzodiRizuz_L3 }),
  title: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'c2-r', tColor: Color.Grayscale_6 }),
};
