/*
 * Takes the region and the name of a school. The region is picked from a sheet filled from the
 * code table, the name is typed, and each is reported through its own callback. Nothing is stored
 * here, so the owner must pass the new values back for them to show.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { useOpenWithCodes } from '@/ui/components/loaders/useOpenWithCodes';
import { Text } from '@/ui/components/native';
import { useRadioSheet } from '@/ui/components/sheets/useRadioSheet';
import { LineInput } from '@/ui/components/forms/LineInput';

interface SchoolState {
  id: string;
  name: string;
}

interface Props {
  /**
   * Absent until a region is chosen; the row then shows '지역 선택' in the paler colour and the sheet
   * gets no selected code.
   */
  schoolState?: SchoolState;
  onStateChange: (state: SchoolState) => void;
  schoolName?: string;
  onSchoolNameChange: (name: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Where the student goes to school. */
export function SchoolForm({
  schoolState,
  onStateChange,
  schoolName,
  onSchoolNameChange,
  style,
}: Props) {
  const { states } = useSystemCode();
  const { height } = useScreenSize();
  // The sheet takes 81% of the screen height, so 648 on a screen 800 high.
  const openSheet = useRadioSheet({
    title: '학교 지역 선택',
    description: '학교가 위치한 지역을 선택해주세요.',
    modalHeight: height * 0.81,
    items: states.map(({ id, name, shortName }) => ({
      code: id.toLowerCase(),
      name: shortName || name,
    })),
    selectedItemCode: schoolState?.id,
    // What is reported is the sheet's item, not the table row: the id in lower case, and the short
    // name where the row has one. An id 'AB' is thus stored as 'ab', the form in which it is
    // compared with the items next time.
    onItemSelected: ({ code, name }) => onStateChange({ id: code, name }),
  });
  const choose = useOpenWithCodes(openSheet);
  return (
    <View style={[styles.fields, style]}>
      <Row style={styles.region} onPress={choose}>
        <Text style={[styles.regionName, !schoolState && styles.empty]}>
          {schoolState?.name ?? '지역 선택'}
        </Text>
        <VectorIcon name="chevron-down" size={16} color={Color.Grayscale_6} />
      </Row>
      <LineInput
        label="학교명"
        placeholder="학교명"
        value={schoolName}
        onChangeText={onSchoolNameChange}
      />
    </View>
  );
}

const styles = {
  fields: Style({ g: 8 }),
  region: Style({ h: 48, px: 16, r: 8, b: 1 }),
  regionName: Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8 }),
  empty: { color: Color.Grayscale_4 },
};
