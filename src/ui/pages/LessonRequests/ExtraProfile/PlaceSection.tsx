/*
 * Lets the member choose lesson places from the code table, with one row that excludes the rest
 * and one that can be named freely. Ticks pass through `choosePlaces` and typed text through
 * `nameOtherPlace`, and both write the whole `listPlace` back.
 */
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { CheckBoxContainerWithExclusiveOption } from '@/ui/components/checkboxes/CheckBoxContainer';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { FormSection } from '@/ui/components/forms/FormSection';
import { LineInput } from '@/ui/components/forms/LineInput';

import type { SectionProps } from './ExtraProfileForm';
import { choosePlaces, isAnyPlace, isOtherPlace, nameOtherPlace, rowItems } from './rules';

export function PlaceSection({ profile, change }: SectionProps) {
  const { lessonRequestPlaces } = useSystemCode();
  const places = profile.listPlace ?? [];
  const items = rowItems(lessonRequestPlaces, places);
  // The text line is there only while this row is ticked. Unticking drops the entry together with
  // its text, so a later tick starts from the bare row of the table.
  const other = places.find(isOtherPlace);
  return (
    <FormSection title="원하는 과외 장소" description="다중선택 가능" style={list}>
      <CheckBoxContainerWithExclusiveOption
        items={items}
        exclusiveItem={items.find(isAnyPlace) ?? noPlace}
        itemProvider={DefaultCheckBoxItem}
        itemContainerStyle={list}
        onItemSelected={(chosen) => {
          // The boxes yield bare table rows, without the typed text. If the other place holds
          // '도서관' and cafe is ticked too, `choosePlaces` finds the stored entry by id and keeps
          // '도서관'.
          const rows = chosen.map(({ data }) => data);
          change({ listPlace: choosePlaces(places, rows) });
        }}
      />
      {other && (
        <LineInput
          label="기타 공간"
          placeholder="원하는 장소를 입력해주세요"
          value={other.etcPlace}
          onChangeText={(text) => change({ listPlace: nameOtherPlace(places, text) })}
        />
      )}
    </FormSection>
  );
}

const list = Style({ g: 12 });
/** Before the code tables are there. */
const noPlace = { code: '', name: '' };
