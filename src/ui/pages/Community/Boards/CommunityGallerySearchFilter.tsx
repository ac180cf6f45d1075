import { Style } from '@/theme';
import type { FilterChoice } from '@/ui/components/search/criteria';
import { FilterButton } from '@/ui/components/search/FilterSelector';
import { useChips } from '@/ui/components/search/useChips';
import { ChipLine } from '@/ui/components/selectors/ChipLine';

import { postCriteria, type PostFilter, type TopicChoice } from './postFilter';

/**
 * The topics, subjects and grades of posts on the tutors' board: of those to find, or of a new one.
 */
export function CommunityGallerySearchFilter(choice: FilterChoice<PostFilter> & TopicChoice) {
  const chips = useChips(postCriteria, choice);
  return (
    <ChipLine style={styles.line} contentContainerStyle={styles.chips}>
      {chips.map((chip, index) => (
        <FilterButton key={index} icon={index ? undefined : 'options-outline'} {...chip} />
      ))}
    </ChipLine>
  );
}

const styles = { line: Style({ grow: 0, shrink: 0 }), chips: Style({ px: 12, py: 8 }) };
