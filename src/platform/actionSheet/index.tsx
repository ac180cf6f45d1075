import {
  type ActionSheetOptions,
  ActionSheetProvider,
  type ActionSheetProviderRef,
} from '@expo/react-native-action-sheet';
import { useEffect, useRef } from 'react';
import { ActionSheetIOS, BackHandler, Platform, View } from 'react-native';

import { overlay } from '../overlay';

const TIME_TO_SINK = 300;

/** Runs what listens to the back key. Returns what ends that. */
function withBackKey(run: () => void) {
  const { addEventListener } = BackHandler;
  const subscriptions: { remove(): void }[] = [];
  BackHandler.addEventListener = (...listener) => {
    const subscription = addEventListener(...listener);
    subscriptions.push(subscription);
    return subscription;
  };
  run();
  BackHandler.addEventListener = addEventListener;
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

interface Props {
  options: ActionSheetOptions;
  onChosen: (index?: number) => void;
}

function ActionSheet({ options, onChosen }: Props) {
  const sheet = useRef<ActionSheetProviderRef>(null);
  useEffect(() => {
    let isOpen = true;
    const forgetBackKey = withBackKey(() =>
      sheet.current?.showActionSheetWithOptions(options, (index) => {
        isOpen = false;
        onChosen(index);
      }),
    );
    // The package itself closes a sheet with an answer only.
    return () => {
      forgetBackKey();
      if (isOpen && Platform.OS === 'ios') ActionSheetIOS.dismissActionSheet();
    };
  }, [options, onChosen]);
  return (
    <ActionSheetProvider ref={sheet}>
      <View />
    </ActionSheetProvider>
  );
}

/** Asks in the way of the system, and answers with the place of the chosen option. */
export function showActionSheet(options: ActionSheetOptions, onChosen: Props['onChosen']) {
  const answer = (index?: number) => {
    setTimeout(hide, TIME_TO_SINK);
    onChosen(index);
  };
  const hide = overlay.show(<ActionSheet options={options} onChosen={answer} />);
}
