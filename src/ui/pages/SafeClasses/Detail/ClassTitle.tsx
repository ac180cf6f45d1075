/*
 * Draws the head of a class page: the class name with a pencil for renaming, and the other party's
 * nickname below. Both texts depend on the viewer's role, so the same class can read differently
 * for tutor and parent.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { classNameOf, counterpartOf } from '@/rules/class';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { RecordHead } from '@/ui/components/layout/RecordHead';
import { Text } from '@/ui/components/native';

interface Props {
  class_: EscrowClass;
  isTutor: boolean;
}

/** The name that the viewer has given the class, and with whom it is. */
export function ClassTitle({ class_, isTutor }: Props) {
  const navigation = useAppNavigation();
  // A class without an id cannot be renamed, so the pencil then does nothing. The new name does
  // not come back through this call; the sheet writes it to the shared records.
  const rename = () =>
    class_.id &&
    navigation.navigate('ChangeEscrowClassTitleBottomSheetModal', {
      classId: class_.id,
    });
  // With 'box-none' the block itself takes no touches while its children still do. Touches on its
  // empty space go to what lies beneath, and the pencil stays pressable.
  return (
    <View pointerEvents="box-none" style={styles.block}>
      <RecordHead
        title={classNameOf(class_, { isTutor })}
        mark={
          <ThrottledPressable aria-label="수업 이름 변경" hitSlop={12} onPress={rename}>
            <VectorIcon name="pencil" size={18} color={Color.Grayscale_6} />
          </ThrottledPressable>
        }
      >
        <Text style={styles.name}>{counterpartOf(class_, { isTutor })?.nickname}</Text>
      </RecordHead>
    </View>
  );
}

const styles = {
  block: Style({ px: 16, pt: 8, pb: 12 }),
  name: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
