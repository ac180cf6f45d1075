/*
 * Shows samples of the region components. Their handlers do nothing, so a press never changes what
 * is selected.
 */
import { useSystemCode } from '@/state/codes';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { CityItem } from './CityItem';
import { StateChips } from './StateChips';
import { TownItem } from './TownItem';

const nothing = () => {};

/**
 * The states come from a hook, so this sample is a component of its own. As long as the list is
 * empty, `?.` gives no current state instead of throwing.
 */
function States() {
  const { states } = useSystemCode();
  return <StateChips states={states} stateId={states[0]?.id} onSelect={nothing} />;
}

export default {
  title: '지역',
  items: [
    { name: 'StateChips', render: States },
    {
      name: 'CityItem, TownItem',
      render: () => (
        <Column>
          <CityItem name="강남구" selected onPress={nothing} />
          <CityItem name="강동구" onPress={nothing} />
          <TownItem name="논현동" selected onPress={nothing} />
          <TownItem name="대치동" onPress={nothing} />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
