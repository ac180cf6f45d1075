/*
 * Draws the frame shared by the cards of running and ended classes: title with tags, a line of
 * facts, an arrow, and room for children below. Callers supply what differs, while the title and
 * the press that opens the detail page are settled here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { classNameOf } from '@/rules/class';
import { Color, Layout, Radius, Style } from '@/theme';
import { PressArea } from '@/ui/components/buttons/PressArea';
import { CustomIcon } from '@/ui/components/icons/CustomIcon';
import { RightIcon } from '@/ui/components/icons/pictures';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';

interface Props {
  item: EscrowClass;
  isTutor: boolean;
  /** Stand behind the title, which gives way to them. */
  tags: ReactNode;
  /**
   * Entries may be undefined, so a caller can leave out a fact in place, as the running card does
   * for the session count of a demo class.
   */
  facts: (string | undefined)[];
  style?: StyleProp<ViewStyle>;
  /**
   * Drawn under the head row but still inside the pressable card.
   */
  children?: ReactNode;
}

/** A class in two lines. A press opens its page. */
export function ClassCard({ item, isTutor, tags, facts, style, children }: Props) {
  const navigation = useAppNavigation();
  const classId = item.id;
  const title = classNameOf(item, { isTutor });
  // Does nothing when the class has no id. Card and title share this handler: the card is a group
  // to assistive technology, and the title is the button within it.
  const open = () => classId && navigation.navigate('EscrowMyLessonDetailPage', { classId });
  return (
    <PressArea role="group" aria-label={title} style={[styles.card, style]} onPress={open}>
      <Row style={styles.head}>
        <View style={Layout.fit}>
          <Row>
            <Text role="button" style={styles.title} numberOfLines={1} onPress={open}>
              {title}
            </Text>
            {tags}
          </Row>
          <View style={styles.facts}>
            <Facts isSmall>{facts}</Facts>
          </View>
        </View>
        <CustomIcon icon={RightIcon} size={18} color={Color.Grayscale_5} />
      </Row>
      {children}
    </PressArea>
  );
}

/**
 * shrink on the title, together with its single line, cuts a long name so that the tags stay
 * visible.
 */
const styles = {
  card: Style({ p: 16, r: Radius.md, bgColor: Color.White }),
  head: Style({ g: 8 }),
  title: Style({ t: 'h3-b', shrink: 1, tColor: Color.Grayscale_9 }),
  facts: Style({ mt: 6 }),
};
