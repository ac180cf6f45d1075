/*
 * Shows a picture sheet with a single button and, if showGuide is set, the settlement guide below
 * the words. The button closes the sheet and hands onComplete over as the late answer.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { quiet } from '../buttons/looks';
import { TextButton } from '../buttons/TextButton';
import { PictureSheet } from './PictureSheet';
import { SettlementGuide } from './SettlementGuide';

/** Says that something was sent. Its button alone closes it. */
export default function EscrowSimpleBottomSheetModal() {
  const navigation = useAppNavigation();
  // Only the title and the description are named to the check; showGuide and onComplete may be
  // left out.
  const { title, description, showGuide, onComplete } =
    useCheckedParams<'EscrowSimpleBottomSheetModal'>('title', 'description');
  const { closeAndAnswerLater } = useAnswer();
  // closesBy="buttons" just turns off the sheet's own back button, so going back is answered here
  // as well. A layout effect sets the option before the sheet is first painted.
  useLayoutEffect(() => navigation.setOptions({ onGoBack: () => false }), [navigation]);

  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.send}
      title={title}
      description={description}
      closesBy="buttons"
      buttons={
        <TextButton
          {...quiet}
          title="확인"
          style={Layout.fit}
          onPress={() => closeAndAnswerLater(onComplete)}
        />
      }
    >
      {showGuide && (
        <View style={guide}>
          <SettlementGuide />
        </View>
      )}
    </PictureSheet>
  );
}

const guide = Style({ mt: 16 });
