/*
 * Two folding sections for the foot of a tutor's list: one explains full authentication in plain
 * text, the other has a button that opens the guide at an address from the settings. Both report
 * their opening through the same callback, so the list can scroll down to what has just unfolded.
 */
import { View } from 'react-native';

import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { Accordian } from '@/ui/components/toggles/Accordian';
import { Utility } from '@/utils/Utility';

/**
 * The section takes its content as one text, so the three paragraphs are joined with an empty line
 * between them. The other section passes a view instead, since it holds a button.
 */
const what = [
  '학력, 졸업여부, 연령, 성별 등을 위조하는 불량 회원에 대한 예방으로 선생님들의 신뢰도를 높이기 위해 진행되는 벨모과외 인증 시스템입니다.',
  '인증을 위해 등록된 서류는 어디에도 공개되지 않고 벨모과외 인증팀에서만 확인되며, 안전하게 보관됩니다.',
  '선생님의 학교정보와 제출하신 서류가 일치하는지 확인 후 24시간 이내에 승인해 드립니다.',
].join('\n\n');

interface Props {
  /** One of the two has opened, and may reach below the screen. */
  onOpened: () => void;
}

/** What a tutor's full authentication is, and how to pass it. */
export const FullAuthenticationGuide = ({ onOpened }: Props) => (
  <View>
    <Accordian title="완전인증이란?" content={what} onOpened={onOpened} />
    <Accordian
      title="완전인증 완벽 가이드"
      onOpened={onOpened}
      contentView={
        <View style={styles.guide}>
          <Text style={styles.text}>
            아래의 링크로 1분만에 가이드를 확인하고 완전인증을 완벽하게 통과해보세요.
          </Text>
          <TextButton
            {...outline}
            isSmall
            title="완전인증 가이드"
            icon="information-circle-outline"
            style={styles.button}
            onPress={() => Utility.OpenURL(settings.guides.fullAuthentication)}
          />
        </View>
      }
    />
  </View>
);

const styles = {
  guide: Style({ g: 12 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  button: Style({ self: 'start' }),
};
