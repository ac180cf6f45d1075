/*
 * Shows the features the server knows as chips that can be switched on and off. The choice itself
 * is held by the parent: a tap only reports the whole new list through `onChange`.
 */
import { useSafeTutoringPlaceCommon } from '@/state/hooks/useSafeTutoringPlaceCommon';
import { Style } from '@/theme';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import {
  LabelSelectorItem,
  type LabelSelectorItemProps,
} from '@/ui/components/selectors/LabelSelectorItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { labelStyle } from '@/ui/components/sheets/placeSheets';

interface Props {
  chosen: readonly string[];
  onChange: (features: string[]) => void;
}

/**
 * Kept outside the component, so the container gets the same function at every render.
 */
const Chip = (item: LabelSelectorItemProps) => <LabelSelectorItem {...item} {...labelStyle} />;

/** What can be good about a place, in the words of the server. */
export function FeatureChips({ chosen, onChange }: Props) {
  const { safePlaceCommonState: codes, missing } = useSafeTutoringPlaceCommon();
  const features = codes?.feature;
  if (!features) return <NotLoaded hasFailed={false} reload={() => {}} {...missing} />;
  // The new list is filtered from the server's, so it keeps that order whatever the order of taps:
  // with A, B, C known and C chosen, switching A on gives A, C. A chosen name the server no longer
  // lists drops out at the next tap.
  return (
    <SelectorContainer
      items={features.map((name) => ({ code: name, name, selected: chosen.includes(name) }))}
      itemProvider={Chip}
      itemContainerStyle={chips}
      onItemSelected={({ name, selected }) =>
        onChange(features.filter((one) => (one === name ? selected : chosen.includes(one))))
      }
    />
  );
}

const chips = Style({ layout: ['row'], wrap: true, flex: 'center' });
