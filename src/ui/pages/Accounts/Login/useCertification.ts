/*
 * Holds the state of the phone login: the number, the code, the time of the last request and the
 * countdown. A request starts the countdown and opens the code step; a check sends number and
 * code, lets readCertification judge the answer and hands the result to lead, which navigates,
 * logs in or shows a message. LoginByPhonePage draws what is returned and adds no rules about the
 * server.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { keepCaret } from '@/platform/caret';
import { useAppNavigation, useWritten } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { useInput } from '@/ui/components/forms/useInput';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { useTimer } from '@/ui/hooks/useTimer';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { type Certification, readCertification } from './certification';
import { OpenWithdrawnDialog } from './dialogs';
import { logIn } from './logIn';
import { digitsOf, groupPhoneNumber, PHONE_NUMBER_LENGTH } from './phoneNumber';

export const CODE_LENGTH = 4;
/**
 * In seconds, as the countdown runs in seconds too.
 */
const CODE_LIFETIME = 180;
const EXPIRED = '인증 유효시간이 초과되었습니다.\n인증번호 재전송으로 번호를 다시 발급받아주세요.';

/** Proves that the person holds the phone number, and leads on from there. */
export function useCertification(showToast: ShowToast) {
  const navigation = useAppNavigation();
  // Zero means that no code is awaited. Any other value is the time of the request in
  // milliseconds.
  const [requestedAt, setRequestedAt] = useWritten('requestedAt', () => 0);
  const isRequested = requestedAt > 0;
  // The time left is worked out from the clock: 50 seconds after the request it is 130, and it
  // does not fall below 0.
  const { expireTime, setExpireTime, getExpireTimeString } = useTimer(CODE_LIFETIME, () =>
    Math.max(CODE_LIFETIME - Math.floor((Date.now() - requestedAt) / 1000), 0),
  );
  const [isIncorrect, setIncorrect] = useState(false);
  const code = useInput();
  const phone = useInput('', {
    writtenAs: 'phone',
    // Each change is reduced to digits and grouped again, then the caret is set right. The request
    // is dropped only if the digits differ, so adding a hyphen does not cost the member the code.
    onChangeText(text) {
      const digits = digitsOf(text);
      const shown = groupPhoneNumber(digits);
      phone.setValue(shown);
      keepCaret(phone.props.ref.current, shown);
      if (digits !== phoneNumber) setRequestedAt(0);
    },
  });
  const phoneNumber = digitsOf(phone.value);

  const tellExpiry = useEffectEvent(() => {
    // With no request the formula above gives 0 as well, which must not be announced as an expired
    // code.
    if (isRequested) showToast(EXPIRED);
  });
  useEffect(() => {
    if (expireTime === 0) tellExpiry();
  }, [expireTime]);

  const request = useSyncMutation(
    'request_certification_code',
    async () => {
      // All this happens before the server answers, so the code field and the countdown appear at
      // once. A refusal leaves them in place.
      setIncorrect(false);
      code.setValue('');
      setExpireTime(CODE_LIFETIME);
      setRequestedAt(Date.now());
      code.setFocused(true);
      const answer = await UserApiService.RequestCertificationCode(phoneNumber);
      if (!answer.isSuccess) return sayRefusal(answer, showToast);
      showToast('인증번호를 발송했어요.');
    },
    { isAside: true },
  );

  function lead(to: Certification) {
    switch (to.kind) {
      case 'signup':
        return navigation.navigate('ConsentForSignupPage', { phoneNumber });
      case 'choice':
        return navigation.navigate('SelectLoginAccountPage', { users: to.users });
      case 'login':
        // The promise is returned so that check stays pending until the login is done.
        return logIn(navigation, to.account, 'loginByPhone');
      case 'withdrawn':
        return OpenWithdrawnDialog(navigation, to.title, to.deletedAt);
      case 'suspended':
        return navigation.navigate('BlackAccountNoticePage', { blackReason: to.blackReason });
      case 'incorrect':
        setIncorrect(true);
        code.setFocused(true);
        return showToast(to.message);
      case 'refused':
        return showToast(to.message);
    }
  }

  const check = useSyncMutation('certificate_user', async () => {
    setIncorrect(false);
    // An expired code is not sent to the server at all.
    if (expireTime <= 0) return showToast(EXPIRED);
    const result = await UserApiService.CertificateUser(phoneNumber, code.value);
    await lead(readCertification(result, Date.now()));
  });

  // canRequest stays true after a request, which allows another one for the same number. It counts
  // digits, while canCheck counts the characters of the code as typed.
  return {
    phone,
    code,
    isRequested,
    isIncorrect,
    timeLeft: getExpireTimeString(),
    canRequest: phoneNumber.length === PHONE_NUMBER_LENGTH,
    canCheck: code.value.length === CODE_LENGTH,
    // These wrappers take no arguments, so a press or submit event is not passed on to mutate.
    request: () => void request.mutate(),
    check: () => void check.mutate(),
  };
}
