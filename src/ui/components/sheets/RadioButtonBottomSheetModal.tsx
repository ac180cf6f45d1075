/*
 * Lists its items as radio buttons and closes at the first pick. The chosen code comes in with the
 * params and marks the item through chooseOne; a pick goes back to the caller through
 * closeAndAnswerLater.
 */
import { useMemo } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Space } from '@/theme';

import { ScrollView } from '../native';
import { RadioButtonContainer } from '../selectors/RadioButtonContainer';
import { chooseOne } from '../selectors/selection';
import { BottomSheet } from './BottomSheet';

/**
 * Multiplied by the number of items to give the sheet its body height: three items make 138, none
 * makes 0.
 */
const ROW_HEIGHT = 46;

/** Asks for one of its items: the first pick closes it. */
export default function RadioButtonBottomSheetModal() {
  const { title, description, items, selectedItemCode, onItemSelected, modalHeight } =
    useCheckedParams<'RadioButtonBottomSheetModal'>('title', 'description', 'selectedItemCode');
  const { closeAndAnswerLater } = useAnswer();
  // Missing items count as an empty list.
  const shown = useMemo(() => chooseOne(items ?? [], selectedItemCode), [items, selectedItemCode]);

  // Picking the item that is already chosen closes the sheet without calling onItemSelected.
  // Another pick is answered with a copy marked as selected, so the item in the list stays
  // unchanged.
  return (
    <BottomSheet
      title={title}
      description={description}
      bodyHeight={ROW_HEIGHT * shown.length}
      modalHeight={modalHeight}
      contentContainerStyle={body}
    >
      <ScrollView>
        <RadioButtonContainer
          items={shown}
          onItemSelected={(item) =>
            closeAndAnswerLater(
              item.code === selectedItemCode
                ? undefined
                : () => onItemSelected?.({ ...item, selected: true }),
            )
          }
        />
      </ScrollView>
    </BottomSheet>
  );
}

const body = { paddingHorizontal: Space.xl, marginBottom: Space.xxl };
