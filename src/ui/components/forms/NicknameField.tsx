import { useRef, useState } from 'react';

import { fittingNickname, nicknameFault, unfinishedFault } from '@/rules/nickname';
import { UserApiService } from '@/services/UserApiService';
import { Color, Style } from '@/theme';

import { lightGreen } from '../buttons/looks';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../native';
import type { ShowToast } from '../toast/useToast';
import { ProfileFormInput } from './ProfileFormInput';

interface Props {
  value: string;
  onChange: (nickname: string) => void;
  /** Nothing is said of a nickname that the member has already. */
  known?: string;
  showToast: ShowToast;
  onFocus?: () => void;
  onBlur?: () => void;
  /** What is wrong stands below the field now, where the keyboard may cover it. */
  onFaultShown?: () => void;
}

/** A nickname of one's own, or one that the server makes up. */
export function NicknameField({ value, onChange, known, showToast, ...on }: Props) {
  const [isTyping, setTyping] = useState(false);
  const faultOf = isTyping ? unfinishedFault : nicknameFault;
  const fault = value === known ? undefined : faultOf(value);
  /** Of what is typed and asked for, the last counts. */
  const turn = useRef(0);
  const type = (text: string) => {
    const fitting = fittingNickname(text, value);
    if (fitting !== text) showToast('닉네임은 12자 이내로 입력해주세요.');
    if (fitting === value) return;
    turn.current++;
    onChange(fitting);
  };
  const takeRandom = async () => {
    const asked = ++turn.current;
    const { isSuccess, nickname } = await UserApiService.GetRandomNickname();
    if (isSuccess && nickname && asked === turn.current) onChange(nickname);
  };
  return (
    <>
      <ProfileFormInput
        onFocus={() => {
          setTyping(true);
          on.onFocus?.();
        }}
        onBlur={() => {
          setTyping(false);
          on.onBlur?.();
        }}
        label="닉네임"
        placeholder="닉네임 최대 12자"
        value={value}
        onChangeText={type}
        style={fault ? styles.wrong : undefined}
      >
        <TextButton {...lightGreen} isSmall title="랜덤생성" onPress={() => void takeRandom()} />
      </ProfileFormInput>
      {fault && (
        <Text style={styles.fault} onLayout={on.onFaultShown}>
          {fault}
        </Text>
      )}
    </>
  );
}

const styles = {
  wrong: { borderColor: Color.ZidudiVov },
  fault: Style({ t: 'c1-r', mt: 6, tColor: Color.ZidudiVov }),
};
