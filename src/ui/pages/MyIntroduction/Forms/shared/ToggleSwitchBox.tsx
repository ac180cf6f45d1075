/*
 * Draws a row with a caption and a switch, and changes its colours while active. It holds no
 * state: the caller passes `isActive` and has to pass a new value after `onChange`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { ToggleSwitch } from '@/ui/components/toggles/ToggleSwitch';

interface Props {
  /** Students and parents don't get to see it. */
  isActive: boolean;
  onChange: (isActive: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Keeps a part of the introduction to the tutor. */
export const ToggleSwitchBox = ({ isActive, onChange, style }: Props) => (
  <Row style={[styles.box, isActive && styles.active, style]}>
    <Text style={[styles.text, isActive && styles.activeText]}>{caption}</Text>
    <ToggleSwitch aria-label={caption} isActive={isActive} onChange={onChange} />
  </Row>
);

/**
 * One text serves as the visible label and the switch's `aria-label`, so the two can't drift
 * apart.
 */
const caption = '비공개로 설정하기';

const styles = {
  box: Style({ flex: 'between', px: 16, py: 12, r: 8, b: 1, bgColor: Color.White }),
  active: { borderColor: Color.ZuzodiRizuz, backgroundColor: Color.ZuzodiRizuz_L3 },
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  activeText: { color: Color.ZuzodiRizuz_D1 },
};
