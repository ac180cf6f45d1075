/*
 * Draws a small icon with a coloured word beside it, and the special case of whether something is
 * certified. `AuthFlag` chooses the word and its colour, then hands an `AuthIcon` to `IconFlag` in
 * place of the glyph.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { CertificationIcon } from '../icons/CertificationIcon';
import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface IconFlagProps {
  label?: string;
  color?: string;
  iconName?: GlyphName;
  /** Drawn in place of the glyph. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

interface AuthProps {
  /**
   * Missing counts as not certified.
   */
  isAuth?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  glyph: { marginLeft: 8, marginRight: 2 },
  missing: { marginLeft: 1, marginRight: 2 },
  label: Style({ t: 'b2-m' }),
});

/**
 * `??` falls back to the glyph for a null or undefined `icon`. `color` paints both glyph and
 * label, but a given `icon` has to bring its own colour.
 */
export const IconFlag = ({
  label,
  color = Color.ZidudiVov,
  iconName = 'alert-circle',
  icon,
  style,
}: IconFlagProps) => (
  <Row style={style}>
    {icon ?? (
      <View style={styles.glyph}>
        <VectorIcon name={iconName} size={14} color={color} />
      </View>
    )}
    <Text style={[styles.label, { color }]}>{label}</Text>
  </Row>
);

export const AuthIcon = ({ isAuth, style }: AuthProps) => (
  <View style={style}>
    {isAuth ? (
      <CertificationIcon width={18} height={18} />
    ) : (
      <View style={styles.missing}>
        <VectorIcon name="alert-circle" size={16} color={Color.ZidudiVov} />
      </View>
    )}
  </View>
);

/**
 * `color` reaches just the label here, as `AuthIcon` colours itself from the same `isAuth`.
 */
export const AuthFlag = ({ isAuth, style }: AuthProps) => (
  <IconFlag
    label={isAuth ? '인증' : '미인증'}
    color={isAuth ? Color.ZuzodiRizuz : Color.ZidudiVov}
    icon={<AuthIcon isAuth={isAuth} />}
    style={style}
  />
);
