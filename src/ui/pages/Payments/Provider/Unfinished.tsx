import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { PageMessage } from '@/ui/components/layout/PageMessage';

interface Props {
  /** Why the payment was refused; without one its answer was lost. */
  refusal?: string;
  onRepeat: () => void;
  onChoose: () => void;
  onLeave: () => void;
}

/** Lies over the provider's page while a payment that it has taken is not through. */
export const Unfinished = ({ refusal, onRepeat, onChoose, onLeave }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <PageMessage
      title="결제를 마치지 못했어요"
      text={refusal ?? '인터넷 연결을 확인하고\n다시 시도해 주세요.'}
    >
      {refusal ? (
        <TextButton title="결제 방법 다시 선택" onPress={onChoose} />
      ) : (
        <TextButton title="다시 시도" onPress={onRepeat} />
      )}
      <TextButton title="나가기" {...quiet} onPress={onLeave} />
    </PageMessage>
  </View>
);
