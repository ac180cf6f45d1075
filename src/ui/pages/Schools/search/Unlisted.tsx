/*
 * Offers the ways on when a search does not list what the user wants: a row to put below the
 * results, and a message for when there are none. Neither decides what happens next; they call the
 * handler given by the page that shows them.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { NothingFound } from '@/ui/components/search/NothingFound';

interface RowProps {
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way on for those whose school is in no list. */
export const UnlistedRow = ({ title, onPress, style }: RowProps) => (
  <Row style={[styles.row, style]} onPress={onPress}>
    <VectorIcon name="ban" size={18} color={Color.Grayscale_4} />
    <Text style={styles.rowText}>{title}</Text>
  </Row>
);

interface NothingProps {
  title: string;
  button: string;
  onRegisterPress?: () => void;
}

/**
 * Without a handler both the hint about typing the name and the button are left out, so the
 * message does not promise something the user cannot do.
 */
export const NothingListed = ({ title, button, onRegisterPress }: NothingProps) => (
  <NothingFound
    title={title}
    text={onRegisterPress && '검색결과가 없거나, 국내 대학이 아닌 경우\n직접 입력해주세요.'}
  >
    {onRegisterPress && <TextButton title={button} isOutline onPress={onRegisterPress} />}
  </NothingFound>
);

/**
 * A caller's style comes after `row` and wins: the campus list passes a height of 48, which
 * replaces the 54 here.
 */
const styles = {
  row: Style({ g: 10, h: 54, px: 14, mt: 12, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  rowText: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
};
