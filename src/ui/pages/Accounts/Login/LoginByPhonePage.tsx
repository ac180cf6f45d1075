/*
 * Signs a member in by phone in two steps on one screen: first the number, then the code sent to
 * it. useCertification holds both inputs, the countdown and the server calls, while this page
 * decides what is visible, where the focus goes and which step the button runs. Once a code is
 * requested the code field and the resend link appear; changing the digits of the number takes the
 * page back to the first step. Screen params can also open a suspension notice or an age dialog on
 * arrival.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { CodePushDoneState, LoginUserIDState } from '@/state/atoms/session';
import { useSystemCode } from '@/state/codes';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { useIsCramped } from '@/ui/components/layout/useIsCramped';
import { ScrollView, Text } from '@/ui/components/native';
import { CTextInput } from '@/ui/components/text/CTextInput';
import type { ToastPosition } from '@/ui/components/toast/Toast';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenMainPage } from '@/ui/pages/Main';

import { CodeField } from './CodeField';
import { OpenLoginHelpDialog, OpenUnderAgeDialog } from './dialogs';
import { useCertification } from './useCertification';

/** The system covers a field that takes the focus while the first screen still appears. */
const FOCUS_DELAY = 300;

/** Where the fields reach down to the button, what stands above them can be covered for a moment. */
const AT_TOP: ToastPosition = { style: { top: 0, bottom: 'auto' } };

export default function LoginByPhonePage() {
  const navigation = useAppNavigation();
  const { blackReason, showUnderAgePopup } = useScreenParams<'LoginByPhonePage'>();
  const { toast, showToast } = usePageToast();
  // Passing showToast down makes the messages of the certification appear in the toast that this
  // page gives to PageView.
  const certification = useCertification(showToast);
  const { phone, code, isRequested } = certification;
  const isReady = useAtomValue(CodePushDoneState);
  // Layout is reported again whenever the field moves, for instance when the heading above it
  // disappears. Without this mark the phone field would then take the focus back from the code
  // field.
  const isLaidOut = useRef(false);
  const isCramped = useIsCramped();
  // Whoever gets no message must see how to have it sent again.
  const isTight = isCramped && isRequested;
  useSystemCode();

  // The ID is read once from the store without subscribing, so a login that completes on this page
  // does not set this effect off; logIn opens the main page itself.
  useEffect(() => {
    // The browser's arrow leads a member back here.
    if (store.get(LoginUserIDState) !== undefined) OpenMainPage(navigation);
  }, [navigation]);
  // Runs on arrival and again if the param changes while the page is open. An empty reason opens
  // nothing.
  useEffect(() => {
    if (blackReason) navigation.navigate('BlackAccountNoticePage', { blackReason });
  }, [navigation, blackReason]);
  useEffect(() => {
    if (showUnderAgePopup) OpenUnderAgeDialog(navigation);
  }, [navigation, showUnderAgePopup]);

  /** Who has begun may be at the next field by now. */
  const focusPhone = useEffectEvent(() => {
    // As an effect event this sees the phone value of the latest render, although the effect that
    // starts the timer depends on isReady alone.
    if (!phone.value) phone.setFocused(true);
  });
  // Outside iOS the focus waits until isReady is true and then for the delay. Leaving the page
  // earlier clears the timer, so no field of a closed page is focused.
  useEffect(() => {
    if (!isReady || Platform.OS === 'ios') return;
    const timer = setTimeout(focusPhone, FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isReady]);
  // On iOS the first layout of the field is the moment to focus it, with no timer. The mark is set
  // on the other platforms too, where it has no effect.
  const focusOnce = () => {
    if (Platform.OS === 'ios' && !isLaidOut.current) phone.setFocused(true);
    isLaidOut.current = true;
  };

  // The button and the submit key of both fields share this step, so they obey the same condition.
  // With eleven digits and no request it sends the code; after that it checks, and opens once four
  // characters are in the code field.
  const step = isRequested
    ? { title: '인증 완료', isOpen: certification.canCheck, run: certification.check }
    : { title: '인증번호 전송', isOpen: certification.canRequest, run: certification.request };

  // The phone field takes 20 characters until the number is complete, enough for a pasted +82
  // 10-0000-0101 with its 16. A complete number needs 13, eleven digits and two hyphens.
  return (
    <PageView
      withKeyboard
      keyboardAutoDismiss={false}
      toast={toast}
      toastPosition={isCramped ? AT_TOP : { b: 60 }}
    >
      <ScrollView style={styles.fit} keyboardShouldPersistTaps="always">
        {!isTight && (
          <View style={styles.head}>
            <Text role="heading" aria-level={2} style={styles.heading}>
              휴대폰 번호를 인증해주세요
            </Text>
            <Text style={styles.explanation}>처음 오신 분, 기존 이용자 모두 진행해주세요!</Text>
          </View>
        )}
        <CTextInput
          {...phone.props}
          aria-label="휴대폰 번호"
          placeholder="'-'를 제외한 휴대폰 번호"
          keyboardType="number-pad"
          autoComplete="tel-national"
          // A pasted number may come with blanks or the country's code.
          maxLength={certification.canRequest ? 13 : 20}
          style={styles.phone}
          onLayout={focusOnce}
          onSubmitEditing={step.isOpen ? step.run : undefined}
        />
        {isRequested && (
          <CodeField
            input={code}
            timeLeft={certification.timeLeft}
            isIncorrect={certification.isIncorrect}
            onSubmit={step.isOpen ? step.run : undefined}
          />
        )}
        <View style={[styles.links, isTight && styles.near]}>
          <Row style={styles.help} onPress={() => OpenLoginHelpDialog(navigation)}>
            <VectorIcon name="help-circle-outline" size={16} color={Color.Grayscale_6} />
            <Text style={styles.helpText}>인증에 어려움이 있으신가요?</Text>
          </Row>
          {isRequested && (
            <UnderlineTextButton title="인증번호 재전송" onPress={certification.request} />
          )}
        </View>
      </ScrollView>
      <TextButton title={step.title} disabled={!step.isOpen} onPress={step.run} />
    </PageView>
  );
}

/**
 * In the list of styles for the links, near stands after links, so its smaller top margin wins
 * when room is short.
 */
const styles = {
  fit: { flex: 1 },
  head: Style({ g: 8, mt: 24, mb: 32 }),
  heading: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
  explanation: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  phone: Style({ t: 'h3-r', h: 52, px: 16, r: 8, b: 1, tColor: Color.Grayscale_9 }),
  links: Style({
    layout: ['row'],
    flex: 'center',
    item: 'start',
    wrap: true,
    g: 16,
    mt: 20,
    mb: 16,
  }),
  near: Style({ mt: 8 }),
  help: Style({ g: 4 }),
  helpText: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
