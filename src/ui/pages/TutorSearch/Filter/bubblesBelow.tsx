/*
 * Builds the component that sits under a criterion's row and lists its chosen values as removable
 * bubbles. The caller supplies how bubbles are read from the filter; a press turns the bubble's
 * members into one change that sets each of them to undefined.
 */
import { View } from 'react-native';

import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { Style } from '@/theme';
import type { OwnRow } from '@/ui/components/search/criteria';

import { BubbleBox } from './BubbleBox';

type Filter = LessonTutorSearchFilter;

export interface FilterBubble {
  name: string;
  /** What a press takes away. */
  members: (keyof Filter)[];
}

/** Under a row, what was chosen in it. */
export const bubblesBelow = (bubblesOf: (filter: Filter) => FilterBubble[]): OwnRow<Filter> =>
  function Bubbles({ filter, change }) {
    // Without bubbles nothing is drawn, so an unused row gets no empty margin below it.
    const bubbles = bubblesOf(filter);
    return (
      bubbles.length > 0 && (
        <View style={style}>
          <BubbleBox
            bubbles={bubbles}
            onRemove={({ members }) =>
              change(Object.fromEntries(members.map((member) => [member, undefined])))
            }
          />
        </View>
      )
    );
  };

const style = Style({ mx: 15, mb: 20 });
