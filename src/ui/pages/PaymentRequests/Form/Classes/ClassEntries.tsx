/*
 * Holds the classes of one payment request and draws a small form for each, with buttons to add
 * and delete. useClassEntries keeps the list and its first failure; the step that calls it hands
 * list and setter on to ClassEntries, so the submit button and the fields share one state.
 */
import { type Dispatch, type RefObject, type SetStateAction, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { NamedSubject } from '@/records/request';
import { Color, Style } from '@/theme';

import { askToDelete } from '../askToDelete';
import { EntryHeader } from '../EntryHeader';
import { OutlineButton } from '../OutlineButton';
import type { RequestEntry } from '../../shared/sendRequest';
import { freshId } from './classEntry';
import { EscrowClassMatchingItem } from './EscrowClassMatchingItem';
import { ValidatePaymentRequest } from '../validation';

/** The classes that a request is for, and what is still missing or wrong in them. */
export function useClassEntries(start: () => RequestEntry[]) {
  const [entries, setEntries] = useState(start);
  // Derived on each render, so it cannot lag behind the list. If classes 1 and 3 are both wrong,
  // the message for class 1 is given; if none is, failure is undefined.
  const failure = entries
    .map((entry, index) => ValidatePaymentRequest(entry, index).systemMessage)
    .find(Boolean);
  return { entries, setEntries, failure };
}

interface Props {
  entries: readonly RequestEntry[];
  setEntries: Dispatch<SetStateAction<RequestEntry[]>>;
  /** What another class starts with; without it there is none. */
  fresh?: () => RequestEntry;
  /** Follows when a class is added. */
  page: RefObject<ScrollViewInstance | null>;
  /** Offered before all others; when missing, those of the classes themselves. */
  suggested?: readonly NamedSubject[];
  isChangeToNormal?: boolean;
  parentFirstMakeDecision?: boolean;
}

export function ClassEntries({
  entries,
  setEntries,
  fresh,
  page,
  suggested,
  isChangeToNormal,
  parentFirstMakeDecision,
}: Props) {
  const navigation = useAppNavigation();
  // Includes the subjects of the class being drawn, as all items get the same list.
  const taken = entries.flatMap(({ subjects }) => subjects ?? []);

  // Goes by position, so an entry without an id can be changed too. The updater form matters:
  // several items may report before the next render.
  const change = (entry: RequestEntry, index: number) =>
    setEntries((all) => all.map((one, at) => (at === index ? entry : one)));
  // The id is picked inside the updater, from the newest list, and replaces the one that the fresh
  // entry brings along, which would be a duplicate. If ids 5 and 2 are left after a deletion, the
  // length 2 is taken and the new class gets 3.
  function add(entry: RequestEntry) {
    setEntries((all) => [...all, { ...entry, id: freshId(all) }]);
    // The new class is drawn by then.
    setTimeout(() => page.current?.scrollToEnd({ animated: true }), 100);
  }
  const remove = (entry: RequestEntry) =>
    askToDelete(navigation, () => setEntries((all) => all.filter(({ id }) => id !== entry.id)));

  // Keyed by id because each item holds its own copy of its entry. With positions as keys,
  // deleting class 2 of 3 would leave the fields of class 2 on show for class 3.
  return (
    <>
      {entries.map((entry, index) => (
        <View key={entry.id ?? 'first'} style={[styles.entry, index > 0 && styles.next]}>
          {!isChangeToNormal && (
            <EntryHeader
              title={`수업 ${index + 1}`}
              onDelete={index > 0 ? () => remove(entry) : undefined}
            />
          )}
          <EscrowClassMatchingItem
            item={entry}
            index={index}
            onChange={change}
            isChangeToNormal={isChangeToNormal}
            parentFirstMakeDecision={parentFirstMakeDecision}
            alreadySelectedSubjects={taken}
            initialSubjects={suggested ?? taken}
          />
        </View>
      ))}
      {fresh && (
        <OutlineButton
          title="수업 추가"
          glyph="add"
          style={styles.add}
          onPress={() => add(fresh())}
        />
      )}
    </>
  );
}

const styles = {
  entry: Style({ px: 16, py: 24 }),
  next: Style({ bt: 1, bColor: Color.Grayscale_3 }),
  add: Style({ mx: 16, mb: 24 }),
};
