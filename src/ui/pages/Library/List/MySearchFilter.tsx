/*
 * Draws the subject chips for the member's own files from the choice that useSubjectChoice keeps.
 * Pressing the chosen chip passes undefined to choose, which lifts the filter; without subjects no
 * line is drawn.
 */
import { Style } from '@/theme';
import { FilterSelector } from '@/ui/components/search/FilterSelector';
import { ChipLine } from '@/ui/components/selectors/ChipLine';

import type { useSubjectChoice } from './useSubjectChoice';

type Props = Pick<ReturnType<typeof useSubjectChoice>, 'subjects' | 'chosenId' | 'choose'>;

/** A chip for each subject; the chosen one lets go with another press. */
export const MySearchFilter = ({ subjects, chosenId, choose }: Props) =>
  subjects.length > 0 && (
    <ChipLine contentContainerStyle={line}>
      {subjects.map(({ id, name }) => (
        <FilterSelector
          key={id}
          name={name}
          selected={id === chosenId}
          onPress={() => choose(id === chosenId ? undefined : id)}
        />
      ))}
    </ChipLine>
  );

const line = Style({ px: 12, py: 8 });
