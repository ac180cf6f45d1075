/*
 * Picks what a tutor is asked before the papers go out, by the state of what is on file. With
 * 'none' the masking guide is shown and send waits for its confirm button; with 'waiting' or
 * 'accept' the replace question takes send over; with anything else send runs at once. The caller
 * hands in send and learns nothing back about whether it ran.
 */
import { View } from 'react-native';

import type { AppNavigation } from '@/platform/navigation';
import type { AuthenticationState } from '@/records/verification';
import { Color, Style } from '@/theme';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { closeButton } from '@/ui/components/dialogs/closeButton';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';

import { askToReplace } from '../askToReplace';

const guide = (
  <View>
    <Text style={Style({ t: 'b1-r', mt: 12, tColor: Color.Grayscale_7 })}>
      가리면 안되는 정보가 가려졌거나, 가려야 할 정보가 공개된 경우 학력인증{' '}
      <Text style={{ color: Color.ZidudiVov }}>서류가 반려</Text>될 수 있어요.{'\n'}꼼꼼히 체크해
      주시면 빠르게 학력인증을 받으실 수 있어요!
    </Text>
    <Box style={Style({ mt: 12 })} title="사진 첨부 가이드">
      <DotText>
        가리면 안되는 정보 : 기본정보(이름, 사진 등), 학력정보(학과, 학번, 학적상태 등)
      </DotText>
      <DotText>가려야할 정보 : 주민등록번호 뒤 6자리, 카드번호, QR코드, 바코드, 거주지</DotText>
    </Box>
  </View>
);

/** The first papers come with a word about them; later ones take the place of the former. */
export function askBeforeSending(
  navigation: AppNavigation,
  prevState: AuthenticationState | undefined,
  send: () => void,
) {
  if (prevState === 'none') {
    return ShowDialog(navigation, {
      title: '아래 가이드에 맞게 사진을 첨부해 주셨는지 꼭 확인해주세요!',
      body: guide,
      buttons: [
        closeButton('닫기'),
        {
          title: '확인했어요',
          flex: 3,
          // The dialog goes away before send starts. This button is the sole way from the guide to
          // send.
          onPress(close) {
            close();
            send();
          },
        },
      ],
    });
  }
  // 'reject' and a missing state pass straight through. What is left is 'waiting' or 'accept', so
  // the flag below tells those two apart.
  if (prevState !== 'waiting' && prevState !== 'accept') return send();
  askToReplace(navigation, prevState === 'accept', send);
}
