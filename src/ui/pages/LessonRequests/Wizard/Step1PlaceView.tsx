/*
 * Lets the member tick places from the system codes or write one of their own. Both ways end in
 * the same listPlace of the extra profile, so each has to respect the entries of the other.
 */
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import type { StepProps } from '@/ui/components/steps/StepView';

import { isOtherPlace, rowItems, tickPlaces } from '../ExtraProfile/rules';
import { OtherPlaceRow } from './OtherPlaceRow';
import { PlaceRow } from './PlaceRow';
import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

export function Step1PlaceView({ step, goNext }: StepProps) {
  const { lessonRequestPlaces } = useSystemCode();
  const { extraProfile, change } = useExtraProfileStep();
  const places = extraProfile.listPlace ?? [];
  // The place with free text is split off, since it needs an input and not a plain tick. If the
  // codes contain none, its row isn't drawn.
  const rows = lessonRequestPlaces.filter((place) => !isOtherPlace(place));
  const other = lessonRequestPlaces.find(isOtherPlace);
  return (
    <WizardStep
      step={step}
      title="원하는 과외 장소를 알려주세요"
      description="여러개 선택할 수 있어요."
      onNext={goNext}
    >
      <CheckBoxContainer
        items={rowItems(rows, places)}
        itemProvider={PlaceRow}
        itemContainerStyle={list}
        onItemSelected={(items) => {
          const ticked = items.map(({ data }) => data);
          // The ticked rows can't contain the written place, which was filtered out above. The
          // current places go along so that tickPlaces sees that entry too.
          change({ listPlace: tickPlaces(places, ticked) });
        }}
      />
      {other && (
        <OtherPlaceRow
          other={other}
          places={places}
          onChange={(listPlace) => change({ listPlace })}
        />
      )}
    </WizardStep>
  );
}

const list = Style({ g: 8, mb: 8 });
