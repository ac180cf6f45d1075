/*
 * Opens ready-made dialogs from any screen that can pass its navigation object. The functions keep
 * no state: they put wording, pictures and callbacks together and hand them to ShowConfirmDialog,
 * ShowAlertDialog or ShowDialog. Blocking, unblocking and retrying are not done here, so that work
 * has to sit in the callback the caller passes. The one effect of their own is opening the
 * customer centre from the contact dialog.
 */
import type { AppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Utility } from '@/utils/Utility';

import { Text } from '../native';
import { DotText } from '../text/DotText';
import { DialogPicture } from './DialogPicture';
import { ShowAlertDialog, ShowConfirmDialog, ShowDialog } from './ShowDialog';
import { closeButton } from './closeButton';

const { illustration } = AppAssets.images;

/**
 * The limits in the text (80,000 won or more, 14 days after the first lesson) are only told, not
 * checked. The caller decides when they apply, so a change of the rule has to be made there and in
 * this wording.
 */
export function OpenNeedTwoWeeksModal(navigation: AppNavigation) {
  ShowConfirmDialog(navigation, {
    title: '아래의 경우 후기를 작성할 수 있어요!',
    body: (
      <DotText style={{ marginTop: 16 }}>
        8만원 이상의 정규과외 또는 단기과외를 진행한 경우 첫 수업일로부터 14일 이후
      </DotText>
    ),
  });
}

/** Asks before a member is blocked, and before the block is lifted. */
export const OpenBlockDialog = (navigation: AppNavigation, onButtonPress: () => void) =>
  ShowAlertDialog(navigation, {
    title: '차단할까요?',
    description:
      '차단여부는 상대방이 알 수 없으며, 상대방이 작성한 게시글, 댓글, 프로필, 채팅목록에서 보이지 않습니다.\n\n채팅목록 화면 상단의 더보기 버튼이나, 설정 메뉴의 [차단계정 관리] 화면에서 차단해제가 가능합니다.',
    buttonTitle: '차단',
    onButtonPress,
  });

/**
 * Takes the same arguments as OpenBlockDialog but sets its own button colour. The dialog only
 * asks; the block is lifted by whatever `onButtonPress` does.
 */
export const OpenUnblockDialog = (navigation: AppNavigation, onButtonPress: () => void) =>
  ShowAlertDialog(navigation, {
    title: '차단을 해제할까요?',
    description: '차단을 해제할 경우 상대방이 작성한 게시글, 댓글, 프로필이 다시 공개됩니다.',
    buttonTitle: '차단 해제',
    buttonColor: Color.ZuzodiRizuz,
    onButtonPress,
  });

/**
 * No title is passed, so the styled body carries the whole message.
 */
export function OpenNoChatRoomModal(navigation: AppNavigation) {
  ShowConfirmDialog(navigation, {
    body: (
      <Text style={Style({ t: 'b2-r', tColor: Color.Grayscale_6 })}>
        채팅방을 나가신 경우 대화내용을 확인할 수 없어요.
      </Text>
    ),
  });
}

/**
 * Both texts come from the caller and may be left out; they are passed on as they are, with no
 * default wording here.
 */
export function OpenKakaoChannelDialog(
  navigation: AppNavigation,
  { title, description }: { title?: string; description?: string },
) {
  // Giving `buttons` replaces the default cancel and confirm pair, so the close button has to be
  // listed too.
  ShowDialog(navigation, {
    title,
    description,
    buttons: [
      closeButton('닫기'),
      {
        title: '고객센터 연결',
        // This button has its own handler and so must call `close` itself; without that call
        // nothing here would take the dialog away after the link is opened.
        onPress(close) {
          Utility.OpenURL(settings.customerCentre);
          close();
        },
      },
    ],
  });
}

/**
 * Tutors see the headline alone, because the line below it speaks of chatting with teachers.
 * Leaving `isTutor` out counts as not being a tutor.
 */
export function OpenAuthSelfCompleteDialog(navigation: AppNavigation, isTutor?: boolean) {
  ShowConfirmDialog(navigation, {
    title: '',
    body: (
      <DialogPicture source={illustration._100.applause} headline="본인인증을 완료했어요!">
        {isTutor ? undefined : '이제 선생님들과 자유롭게 대화할 수 있어요.'}
      </DialogPicture>
    ),
  });
}

export function OpenAuthChildCompleteDialog(navigation: AppNavigation) {
  ShowConfirmDialog(navigation, {
    title: '',
    body: (
      <DialogPicture source={illustration._100.applause} headline="자녀 신원인증을 완료했어요!">
        {'과외 모집공고에 인증한 자녀의\n성별과 나이 정보가 노출됩니다.'}
      </DialogPicture>
    ),
  });
}

/**
 * The text announces withdrawal and logout, but neither happens in this function: what should
 * follow the press has to come in as `onConfirm`. With `enableBackbutton` false the member can't
 * go back past the notice, so the button is the way on.
 */
export function OpenAuthUnder14Dialog(navigation: AppNavigation, onConfirm?: () => void) {
  ShowConfirmDialog(navigation, {
    title: '',
    body: (
      <DialogPicture
        source={illustration._100.studnetID_no}
        headline={'만 14세 미만의 회원은\n벨모과외 서비스 이용이 불가능해요'}
        align="center"
      >
        {
          '자동 회원 탈퇴 처리되며 즉시 로그아웃됩니다.\n학부모님이시라면 학부모님의 번호로 새로 가입해 주세요.'
        }
      </DialogPicture>
    ),
    enableBackbutton: false,
    onButtonPress: onConfirm,
  });
}

/**
 * Uses the alert form because the button offers another try; `onButtonPress` has to start it.
 */
export function OpenAuthMatchingPhoneDialog(navigation: AppNavigation, onButtonPress?: () => void) {
  ShowAlertDialog(navigation, {
    title: '',
    body: (
      <DialogPicture
        source={illustration._100.uncertificated}
        headline="본인인증에 실패했어요!"
        align="center"
      >
        {'가입하신 휴대폰 번호와 동일한 번호로\n인증을 진행해주세요.'}
      </DialogPicture>
    ),
    buttonTitle: '재시도',
    buttonColor: Color.ZuzodiRizuz,
    onButtonPress,
  });
}

export function OpenEscrowPaymentCompleteDialog(navigation: AppNavigation) {
  ShowConfirmDialog(navigation, {
    title: '',
    body: (
      <DialogPicture
        source={illustration.highfive}
        headline="수업료 입금을 완료했어요!"
        align="center"
        isLast
      >
        {
          '수업료는 수업 전까지 안전하게 보관할게요.\n선생님이 작성하신 수업일지를 확인해주시면\n선생님에게 수업료가 정산됩니다.'
        }
      </DialogPicture>
    ),
  });
}
