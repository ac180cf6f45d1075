/*
 * Shows the confirm sheets and two sheet layouts in the gallery, for trying them by hand. `opened`
 * turns an opener into an entry with a button that opens the real sheet and prints below it what
 * the callbacks answer. `confirmOpeners` brings openers with different parameters to one
 * signature, so that a single loop can list them. The two layouts are drawn in place, within boxes
 * of fixed height, and need no navigation.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { quiet } from '../buttons/looks';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../native';
import * as childAuth from './childAuthOpeners';
import * as confirm from './confirmOpeners';
import { OpenConfirmBottomSheet } from './openers';
import * as paymentMethod from './paymentMethodOpeners';
import { PictureSheet } from './PictureSheet';
import { ScrollBottomSheet } from './ScrollBottomSheet';

type Answer = (answer: unknown) => void;

/** A button that opens a sheet and shows its answer. */
const opened = (name: string, open: (navigation: AppNavigation, answer: Answer) => void) => ({
  name,
  // Uses hooks, so the gallery has to render it as a component. Each entry keeps answers of its
  // own.
  render: function Opened() {
    const navigation = useAppNavigation();
    const [answers, setAnswers] = useState<string[]>([]);
    // Adds to the latest list, so two answers in quick succession are both kept. `JSON.stringify`
    // shows the type as well: the boolean prints as true, the text with its quotes.
    const add: Answer = (answer) => setAnswers((all) => [...all, JSON.stringify(answer)]);
    return (
      <>
        <TextButton title={name} isOutline onPress={() => open(navigation, add)} />
        {answers.map((answer, index) => (
          <Text key={index}>{answer}</Text>
        ))}
      </>
    );
  },
});

/**
 * A function with fewer parameters fits this type too, so openers without `onConfirm` can stand in
 * the table. Their entries print no answer when the sheet is confirmed.
 */
type ConfirmOpener = (navigation: AppNavigation, onConfirm: () => void) => void;

const confirmOpeners: Record<string, ConfirmOpener> = {
  OpenWelcomeNotNeededLessonRequest: confirm.OpenWelcomeNotNeededLessonRequest,
  OpenVBankBottomSheet: confirm.OpenVBankBottomSheet,
  OpenConfirmWillNotBottomSheet: confirm.OpenConfirmWillNotBottomSheet,
  OpenNeedSmsAuthBottomSheet: childAuth.OpenNeedSmsAuthBottomSheet,
  ConfirmChildAuthBottomSheet: childAuth.ConfirmChildAuthBottomSheet,
  OpenAgreeEscrowPaymentMethodBottomSheet: paymentMethod.OpenAgreeEscrowPaymentMethodBottomSheet,
  OpenDisAgreeEscrowPaymentMethodBottomSheet:
    paymentMethod.OpenDisAgreeEscrowPaymentMethodBottomSheet,
  EscrowPaymentRejectBottomSheet: confirm.EscrowPaymentRejectBottomSheet,
  // Wrapped because the amount comes second: listed directly, the opener would get the callback as
  // `amountText`. `EscrowPaymentRejectBottomSheet` needs no wrapper, since its third parameter
  // falls back to false.
  EscrowPaymentAcceptBottomSheet: (navigation, onConfirm) =>
    confirm.EscrowPaymentAcceptBottomSheet(navigation, '480,000원', onConfirm),
  ChangeAccountInfoSuccessBottomSheet: confirm.ChangeAccountInfoSuccessBottomSheet,
  ChangeAccountInfoFailureBottomSheet: confirm.ChangeAccountInfoFailureBottomSheet,
  CanNotSignOutDueToEscrowClass: confirm.CanNotSignOutDueToEscrowClass,
};

/**
 * Enough rows to overflow: with 8 above and below each, 30 rows take at least 480, more than the
 * `modalHeight` of 360.
 */
const subjects = Array.from({ length: 30 }, (_, index) => `과목 ${index + 1}`);

/**
 * Some entries act on the gallery itself: the button of `ChangeAccountInfoSuccessBottomSheet` goes
 * back from the page beneath, and that of `CanNotSignOutDueToEscrowClass` moves on to the lesson
 * list. The last entry passes "me" as user id, because without one a ticked box would still answer
 * false.
 */
export default {
  title: '확인 시트',
  items: [
    {
      name: 'ScrollBottomSheet',
      render: () => (
        <View style={Style({ h: 420 })}>
          <ScrollBottomSheet
            title="과목 선택"
            backButtonEnabled={false}
            modalHeight={360}
            contentContainerStyle={Style({ mt: 16, px: 20 })}
            bottomButton={<TextButton title="선택" style={Style({ mx: 20, mt: 12 })} />}
          >
            {subjects.map((name) => (
              <Text key={name} style={Style({ t: 'b1-r', py: 8 })}>
                {name}
              </Text>
            ))}
          </ScrollBottomSheet>
        </View>
      ),
    },
    {
      name: 'PictureSheet',
      render: () => (
        <View style={Style({ h: 360 })}>
          <PictureSheet
            picture={AppAssets.images.illustration._100.send}
            title="제안서를 전송했어요!"
            description="답변이 오면 알림을 보내드릴게요."
            buttons={<TextButton {...quiet} title="확인" style={Layout.fit} />}
          />
        </View>
      ),
    },
    opened('OpenConfirmBottomSheet', (navigation, answer) =>
      OpenConfirmBottomSheet(navigation, {
        title: '수업을 마칠까요?',
        description: '마친 수업은 다시 열 수 없어요.',
        checkBoxText: '다시 묻지 않기',
        onConfirm: answer,
        // Makes a cancelled sheet visible as well; confirming prints true or false for the check
        // box.
        onCancel: () => answer('취소'),
      }),
    ),
    ...Object.entries(confirmOpeners).map(([name, open]) =>
      opened(name, (navigation, answer) => open(navigation, () => answer('확인'))),
    ),
    opened('OpenChangePaymentMethodAndSendOfferBottomSheet', (navigation, answer) =>
      paymentMethod.OpenChangePaymentMethodAndSendOfferBottomSheet(
        navigation,
        answer,
        () => answer('다음에'),
        'me',
      ),
    ),
  ],
} satisfies GallerySection;
