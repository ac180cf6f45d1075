/*
 * Draws a titled box of setting rows from plain records, with room for more content below them.
 * Each record gives a row its texts and its press, and goes whole to End, which picks one ending:
 * a retry button first, then a switch, then a tag with a chevron. No state is kept here, so the
 * owner must pass a new isSwitch after a press.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Missing } from '@/state/queries/useSyncQuery';
import { Color, Layout, Style } from '@/theme';

import { outline } from '../buttons/looks';
import { TextButton } from '../buttons/TextButton';
import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { SimpleToggleSwitch } from '../toggles/SimpleToggleSwitch';

export interface SettingMenu {
  /**
   * Also the row's React key and the switch's label, so no two menus in a box may share it.
   */
  name: string;
  /** Stands behind the name. */
  note?: string;
  description?: string;
  /** Says how things stand. */
  tag?: ReactNode;
  onPress?: () => void;
  /** True is off, as the servers keep it. Without a value there is no switch. */
  isSwitch?: boolean;
  /**
   * Gets the state from before the press, which equals the new isOff: a switch that was on (true)
   * is now off (true). Hence no negation here, unlike in toggleState.
   */
  onPressSwitch?: (isOff: boolean) => void;
  /** Why there is no switch yet. */
  missing?: Missing;
}

function End({ name, note, tag, onPress, isSwitch, onPressSwitch, missing }: SettingMenu) {
  // Comes before the switch, so a failed load offers a retry even where isSwitch has a value.
  if (missing?.hasFailed) {
    return (
      <TextButton isSmall {...outline} title="다시 시도" onPress={() => void missing.reload()} />
    );
  }
  // Compared with undefined because false is a value too: it draws a switch that is on.
  if (isSwitch !== undefined) {
    return (
      <SimpleToggleSwitch
        aria-label={name}
        toggleState={!isSwitch}
        onPress={(wasOn) => onPressSwitch?.(wasOn)}
      />
    );
  }
  // With a note the chevron is left out, though the row still takes the press.
  return (
    <>
      {tag}
      {onPress && !note && (
        <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_5} />
      )}
    </>
  );
}

interface Props {
  boxTitle?: string;
  menus: readonly SettingMenu[];
  style?: StyleProp<ViewStyle>;
  /** Below the rows. */
  body?: ReactNode;
}

/** What belongs together: a row for each setting, or for each way on. */
export const SettingMenuBox = ({ boxTitle, menus, style, body }: Props) => (
  <Column style={[styles.box, style]}>
    {!!boxTitle && (
      <Text role="heading" aria-level={2} style={styles.title}>
        {boxTitle}
      </Text>
    )}
    {menus.map((menu) => (
      <Row key={menu.name} style={styles.row} onPress={menu.onPress}>
        <Column style={styles.texts}>
          <Text style={styles.name}>
            {menu.name}
            {!!menu.note && <Text style={styles.note}>{menu.note}</Text>}
          </Text>
          {!!menu.description && <Text style={styles.description}>{menu.description}</Text>}
        </Column>
        <End {...menu} />
      </Row>
    ))}
    {body}
  </Column>
);

const styles = {
  box: Style({ px: 16, py: 20 }),
  title: Style({ t: 'b2-r', mb: 4, tColor: Color.Grayscale_6 }),
  row: Style({ g: 12, py: 12 }),
  texts: [Layout.fit, Style({ g: 4 })],
  name: Style({ t: 'h3-r', tColor: Color.Grayscale_9 }),
  note: { color: Color.Grayscale_5 },
  description: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
