import {
  type ActionSheetOptions,
  ActionSheetProvider,
  type ActionSheetProviderRef,
} from '@expo/react-native-action-sheet';
import { View } from 'react-native';

import { overlay } from '../overlay';

const TIME_TO_SINK = 300;

/** Asks in the way of the system, and answers with the place of the chosen option. */
export function showActionSheet(options: ActionSheetOptions, onChosen: (index?: number) => void) {
  let isAsked = false;
  const ask = (sheet: ActionSheetProviderRef | null) => {
    if (!sheet || isAsked) return;
    isAsked = true;
    sheet.showActionSheetWithOptions(options, (index) => {
      setTimeout(hide, TIME_TO_SINK);
      onChosen(index);
    });
  };
  const hide = overlay.show(
    <ActionSheetProvider ref={ask}>
      <View />
    </ActionSheetProvider>,
  );
}
