/*
 * Draws the row in which members write a place of their own. It holds no text itself: the row
 * finds its entry in places, shows that entry's etcPlace, and answers each edit by passing a new
 * list from withOtherPlace or withoutOtherPlace to onChange.
 */
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import type { Place } from '@/records/codes';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { CheckBox } from '@/ui/components/checkboxes/CheckBox';
import { Text } from '@/ui/components/native';
import { CTextInput } from '@/ui/components/text/CTextInput';

import {
  isOtherPlace,
  type PlaceEntry,
  withOtherPlace,
  withoutOtherPlace,
} from '../ExtraProfile/rules';
import { PlaceFrame, placeNameStyle } from './PlaceRow';

interface Props {
  other: Place;
  /**
   * The whole choice, including the ticked places, because onChange hands back a full list and not
   * just this row's entry.
   */
  places: PlaceEntry[];
  onChange: (places: PlaceEntry[]) => void;
}

/** The place in the member's own words. Writing chooses it; its check mark takes it away. */
export function OtherPlaceRow({ other, places, onChange }: Props) {
  const input = useRef<TextInputInstance>(null);
  // The entry's presence is what marks the row as chosen, so it counts as chosen even while its
  // text is still empty.
  const chosen = places.find(isOtherPlace);
  const isChosen = !!chosen;
  const choose = (text: string) => onChange(withOtherPlace(places, other, text));
  // Focus is enough to choose the row: onFocus calls choose('') if there is no entry yet. With an
  // entry it does nothing, since an empty text would wipe what was written.
  const write = () => input.current?.focus();
  return (
    <PlaceFrame isChosen={isChosen}>
      <Text style={[styles.name, placeNameStyle(isChosen)]} onPress={write}>
        {other.name}
      </Text>
      <CTextInput
        ref={input}
        aria-label="원하는 장소"
        placeholder="원하는 장소를 입력해 주세요"
        placeholderTextColor={Color.Grayscale_4}
        value={chosen?.etcPlace ?? ''}
        onFocus={() => !isChosen && choose('')}
        onChangeText={choose}
        style={styles.input}
      />
      <ThrottledPressable
        role="checkbox"
        aria-label={other.name}
        aria-checked={isChosen}
        hitSlop={15}
        onPress={isChosen ? () => onChange(withoutOtherPlace(places)) : write}
      >
        <CheckBox selected={isChosen} selectColor={Color.ZuzodiRizuz} />
      </ThrottledPressable>
    </PlaceFrame>
  );
}

const styles = {
  name: { width: 80 },
  input: { ...Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8 }), height: 50 },
};
