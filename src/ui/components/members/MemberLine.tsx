import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { shownName } from '@/rules/member';
import { Color, Font, Layout, Style } from '@/theme';

import { CircleProfileImage } from '../images/CircleProfileImage';
import type { ProfileUser } from '../images/profile';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  user?: (ProfileUser & Parameters<typeof shownName>[0]) | null;
  /** Stands in the place of the name; null where the facts tell all. */
  name?: string | null;
  hasBoldName?: boolean;
  /** Stands behind the name. */
  mark?: ReactNode;
  /** The line below the name. */
  facts?: ReactNode;
  size?: number;
  /** Keeps the photo back. */
  avatarOnly?: boolean;
  /** Of the name and the picture. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** At the end of the line: a menu, a button, a mark. */
  children?: ReactNode;
}

/** Somebody: the picture, the name or what stands in its place, and what is told beside it. */
export const MemberLine = ({
  user,
  name,
  hasBoldName,
  mark,
  facts,
  size = 40,
  avatarOnly,
  onPress,
  style,
  children,
}: Props) => (
  <Row style={[styles.line, style]}>
    <Row style={styles.person} onPress={onPress}>
      <CircleProfileImage user={user} size={size} avatarOnly={avatarOnly} />
      <Column style={Layout.fit}>
        {name !== null && (
          <Row style={styles.title}>
            <Text style={[size < 32 ? styles.smallName : styles.name, hasBoldName && styles.bold]}>
              {name ?? shownName(user ?? undefined)}
            </Text>
            {mark}
          </Row>
        )}
        {typeof facts === 'string' && facts ? (
          <Text numberOfLines={1} style={styles.facts}>
            {facts}
          </Text>
        ) : (
          facts
        )}
      </Column>
    </Row>
    {children}
  </Row>
);

const styles = {
  line: Style({ g: 10 }),
  person: Style({ layout: ['fit'], g: 10 }),
  title: Style({ g: 4 }),
  name: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_9 }),
  smallName: Style({ t: 'b2-m', shrink: 1, tColor: Color.Grayscale_8 }),
  bold: Font.fontFamily.bold,
  facts: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
