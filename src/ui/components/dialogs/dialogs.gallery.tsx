/*
 * Lists the dialogs as gallery entries, each a button that opens one of them with sample texts.
 * Every entry goes through `opened`, which fetches the navigation when the entry renders and hands
 * it to the opening function on press. The form dialogs are reached by navigating to their screens
 * directly, the others through the functions that build their parameters.
 */
import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { Color } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import * as openers from './openers';
import { ShowAlertDialog, ShowConfirmDialog, ShowDialog } from './ShowDialog';

/**
 * Does nothing when called, but its presence matters: `CommonDialogModal` shows the tick box only
 * if `onCompleteAgree` is given.
 */
const nothing = () => {};

/**
 * `open` gets the navigation and nothing else, so an opener passed by name runs without its
 * optional callbacks.
 */
const opened = (name: string, open: (navigation: AppNavigation) => void) => ({
  name,
  // Calls a hook, so it has to be rendered as a component.
  render: function Opened() {
    const navigation = useAppNavigation();
    return <TextButton title="열기" isOutline onPress={() => open(navigation)} />;
  },
});

/**
 * The two `FormDialogModal` entries show both shapes of the field: the first relies on the
 * defaults for one line, the second asks for four lines, a title at the start and its own action
 * button. `satisfies` checks the literal first, and `as` then exports it under the plain section
 * type.
 */
export default {
  title: '대화상자',
  items: [
    opened('ShowDialog', (navigation) =>
      ShowDialog(navigation, {
        title: '공고를 마감할까요?',
        description: '마감한 공고는 선생님에게 보이지 않아요.',
        onCompleteAgree: nothing,
      }),
    ),
    opened('ShowAlertDialog', (navigation) =>
      ShowAlertDialog(navigation, {
        title: '채팅방을 나갈까요?',
        description: '대화 내용이 모두 사라져요.',
        buttonTitle: '나가기',
      }),
    ),
    opened('ShowConfirmDialog', (navigation) =>
      ShowConfirmDialog(navigation, {
        title: '신고가 접수되었어요.',
        buttonColor: Color.Grayscale_2,
      }),
    ),
    opened('FormDialogModal', (navigation) =>
      navigation.navigate('FormDialogModal', {
        title: '이 글을 뭐라고 부를까요?',
        placeholder: '제목을 입력해주세요',
        onComplete: nothing,
      }),
    ),
    opened('FormDialogModal numberOfLines', (navigation) =>
      navigation.navigate('FormDialogModal', {
        title: '신고하는 이유를 알려주세요',
        titleOption: 'start',
        description: '자세히 적어주시면 빠르게 도와드릴 수 있어요.',
        placeholder: '내용을 입력해주세요',
        numberOfLines: 4,
        buttonTitle: '신고',
        buttonColor: Color.ZidudiVov,
        onComplete: nothing,
      }),
    ),
    opened('FormDialogWithDescModal', (navigation) =>
      navigation.navigate('FormDialogWithDescModal', {
        title: '서비스는 어떠셨나요?',
        description: '불편한 점이나 좋은 생각을 들려주세요.',
        placeholder: '의견을 입력해주세요',
        onComplete: nothing,
      }),
    ),
    opened('OpenNeedTwoWeeksModal', openers.OpenNeedTwoWeeksModal),
    opened('OpenNoChatRoomModal', openers.OpenNoChatRoomModal),
    opened('OpenKakaoChannelDialog', (navigation) =>
      openers.OpenKakaoChannelDialog(navigation, {
        title: '수업료를 더 지급하신 경우\n고객센터로 연결해 드릴게요!',
      }),
    ),
    opened('OpenAuthSelfCompleteDialog', openers.OpenAuthSelfCompleteDialog),
    opened('OpenAuthChildCompleteDialog', openers.OpenAuthChildCompleteDialog),
    opened('OpenAuthUnder14Dialog', openers.OpenAuthUnder14Dialog),
    opened('OpenAuthMatchingPhoneDialog', openers.OpenAuthMatchingPhoneDialog),
    opened('OpenEscrowPaymentCompleteDialog', openers.OpenEscrowPaymentCompleteDialog),
  ],
} satisfies GallerySection as GallerySection;
