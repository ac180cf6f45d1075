/*
 * Shows one of the two lists held in the user's record of saved texts. Both lists come from the
 * same record, and useStars writes its changes back to it, so a star pressed in one shows in the
 * other too.
 */
import type { Missing } from '@/state/queries/useSyncQuery';
import { useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';

import type { SizedImageProps } from '../images/SizedImage';
import { EmptyView } from '../lists/EmptyView';
import { NotLoaded } from '../loaders/NotLoaded';
import { ScrollView } from '../native';
import type { ShowToast } from '../toast/useToast';
import { SavedTextItem } from './SavedTextItem';
import { type TextStore, useStars } from './useStars';

interface Props {
  store: TextStore;
  list: 'recent' | 'starred';
  missing?: Missing;
  /** What is said when there is none. */
  empty: { picture: SizedImageProps['source']; title: string; text: string };
  isWhole?: boolean;
  onChoose: (text: string) => void;
  showToast?: ShowToast;
}

/** The last texts of a tutor, or the favourites. */
export function SavedTextList({ store, list, missing, empty, isWhole, onChoose, ...rest }: Props) {
  const { user } = useLoginUser();
  // Undefined means the list isn't there yet, and missing then tells what to show. An empty array
  // is a loaded list without texts and gets the empty view. Texts already held stay on screen even
  // when missing is set.
  const texts = useRecord(store.home, user?.id)?.[list];
  // The rest props hold showToast alone, which is passed on for the notices about stars.
  const toggleStar = useStars(store, user?.id, rest.showToast);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {!texts && missing && <NotLoaded {...missing} shape="card" />}
      {texts?.length === 0 && <EmptyView {...empty} />}
      {texts?.map((text, index) => (
        <SavedTextItem
          key={text.id ?? index}
          text={text}
          isWhole={isWhole}
          onPress={() => onChoose(text.text ?? '')}
          onStarPress={() => toggleStar(text)}
        />
      ))}
    </ScrollView>
  );
}

const styles = { list: Style({ p: 16, g: 12 }) };
