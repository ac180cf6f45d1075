/*
 * Draws the code input with the remaining time beside it. It keeps no state of its own: the value
 * and its handlers come in through the input's props, and the caller decides when the code counts
 * as wrong.
 */
import type { useInput } from '@/ui/components/forms/useInput';
import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { CTextInput } from '@/ui/components/text/CTextInput';

import { CODE_LENGTH } from './useCertification';

interface Props {
  input: ReturnType<typeof useInput>;
  timeLeft: string;
  /**
   * Colours the border and marks the field invalid. useCertification takes it back at the next
   * check or request, not while the member types.
   */
  isIncorrect: boolean;
  /**
   * Left out while the step is not open, so that the keyboard's submit key does nothing.
   */
  onSubmit?: () => void;
}

/** The field of the code that came by SMS. */
export function CodeField({ input, timeLeft, isIncorrect, onSubmit }: Props) {
  return (
    <Row style={[box, { borderColor: isIncorrect ? Color.ZidudiVov : Color.Grayscale_3 }]}>
      <CTextInput
        {...input.props}
        aria-label="인증번호"
        aria-invalid={isIncorrect}
        placeholder="숫자 4자리"
        keyboardType="number-pad"
        autoComplete="sms-otp"
        textContentType="oneTimeCode"
        maxLength={CODE_LENGTH}
        style={field}
        onSubmitEditing={onSubmit}
      />
      <Text role="timer" style={time}>
        {timeLeft}
      </Text>
    </Row>
  );
}

const box = Style({ mt: 12, h: 52, px: 16, r: 8, b: 1 });
const field = Style({ t: 'h3-r', layout: ['fit'], tColor: Color.Grayscale_9 });
const time = Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 });
