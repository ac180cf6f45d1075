import { useRef } from 'react';

import { nicknameFault, LONGEST_NICKNAME } from '@/rules/nickname';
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
}

/** A nickname of one's own, or one that the server makes up. */
export function NicknameField({ value, onChange, known, showToast, ...focus }: Props) {
  const fault = value === known ? undefined : nicknameFault(value);
  /** Of what is typed and asked for, the last counts. */
  const turn = useRef(0);
  const type = (text: string) => {
    if (text.length > LONGEST_NICKNAME) return showToast('닉네임은 12자 이내로 입력해주세요.');
    turn.current++;
    onChange(text);
  };
  const takeRandom = async () => {
    const asked = ++turn.current;
    const { isSuccess, nickname } = await UserApiService.GetRandomNickname();
    if (isSuccess && nickname && asked === turn.current) onChange(nickname);
  };
  return (
    <>
      <ProfileFormInput
        {...focus}
        label="닉네임"
        placeholder="닉네임 최대 12자"
        value={value}
        onChangeText={type}
        style={fault ? styles.wrong : undefined}
      >
        <TextButton {...lightGreen} isSmall title="랜덤생성" onPress={() => void takeRandom()} />
      </ProfileFormInput>
      {fault && <Text style={styles.fault}>{fault}</Text>}
    </>
  );
}

const styles = {
  wrong: { borderColor: Color.ZidudiVov },
  fault: Style({ t: 'c1-r', mt: 6, tColor: Color.ZidudiVov }),
};
