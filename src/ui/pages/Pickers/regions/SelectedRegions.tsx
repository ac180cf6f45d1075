import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color, Font, Space, Style } from '@/theme';
import { LabelBubble } from '@/ui/components/checkboxes/LabelBubble';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';

import type { Member } from './selection';

interface Props {
  members: readonly Member[];
  /** Must stay the same: there can be hundreds of bubbles. */
  onRemove: (member: Omit<Member, 'name'>) => void;
  /** The bubbles fill several lines, which scroll when there are many. */
  wraps?: boolean;
}

const styles = StyleSheet.create({
  block: Style({ px: 15, pt: Space.lg, bt: 1, bColor: Color.Grayscale_3, bgColor: Color.White }),
  caption: { gap: Space.sm },
  count: { ...Font.style.Caption1_R, color: Color.ZuzodiRizuz_D1 },
  line: { flexGrow: 0, maxHeight: 35 },
  lines: { flexGrow: 0, maxHeight: 80 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
});

const Bubble = memo(function Bubble({
  name,
  state,
  city,
  town,
  onRemove,
}: Member & Pick<Props, 'onRemove'>) {
  return <LabelBubble name={name} onPress={() => onRemove({ state, city, town })} />;
});

/** More than fit into view. */
const AT_ONCE = 12;

/** What is chosen so far, each part with a cross to take it out. */
export const SelectedRegions = memo(function SelectedRegions({ members, onRemove, wraps }: Props) {
  // One tick can bring dozens. It shows at once, and the bubbles out of view follow.
  const drawn = useDeferredValue(members.length);
  if (!members.length) return null;
  return (
    <View style={styles.block}>
      <Row style={styles.caption}>
        <Text style={Font.style.Caption1_R}>선택항목</Text>
        <Text style={styles.count}>{members.length}</Text>
      </Row>
      <ScrollView
        horizontal={!wraps}
        style={wraps ? styles.lines : styles.line}
        contentContainerStyle={wraps && styles.wrapping}
      >
        {members.slice(0, Math.max(drawn, AT_ONCE)).map((member) => (
          <Bubble
            key={`${member.state}/${member.city}/${member.town}`}
            {...member}
            onRemove={onRemove}
          />
        ))}
      </ScrollView>
    </View>
  );
});
