/*
 * Fills in the words, pictures and button colours of single questions and notices, and hands them
 * to `OpenConfirmBottomSheet`, which navigates to the shared confirm sheet. No state is kept here:
 * the caller brings its navigation and, where a decision is asked, the `onConfirm` that acts on
 * it. An opener that sets `onConfirm` without `isSingleButton` also sends `navigation.key` along
 * as `page`, so it must get the navigation of the page that the question is about.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { green, quiet } from '../buttons/looks';
import { Text } from '../native';
import { GreyNote, SheetText } from './confirmBodies';
import { OpenConfirmBottomSheet } from './openers';

const { illustration } = AppAssets.images;

/**
 * Holds colours alone, so it can be spread into `buttonProps` beside a `title`, as `green` and
 * `quiet` are.
 */
const red = { buttonColor: Color.ZidudiVov, textColor: Color.White };

/**
 * Without `onConfirm` this is a plain notice: no cancel button, and the caller isn't told when it
 * closes.
 */
export function OpenWelcomeNotNeededLessonRequest(navigation: AppNavigation) {
  OpenConfirmBottomSheet(navigation, {
    icon: illustration._240.highfive,
    title: '가입을 축하드려요!',
    description:
      '과외 선생님 찾기 메뉴의 [과외 모집공고 관리]화면에서 공고를 등록하시면 선생님들에게 맞춤 과외 제안을 받아 보실 수 있어요.',
  });
}

/**
 * The sheet issues no account itself; that is the work of `onConfirm`.
 */
export function OpenVBankBottomSheet(navigation: AppNavigation, onConfirm: () => void) {
  OpenConfirmBottomSheet(navigation, {
    title: '이용요금 납부를 위해\n가상계좌 발급을 진행합니다',
    description: '아래의 버튼을 눌러 가상계좌를 발급해주세요.',
    buttonProps: { title: '가상계좌 발급', ...green },
    onConfirm,
  });
}

export function OpenConfirmWillNotBottomSheet(navigation: AppNavigation, onConfirm: () => void) {
  OpenConfirmBottomSheet(navigation, {
    title: '정확한 성사내역 확인을 위해\n고객센터에서 연락을 드릴 수 있어요',
    buttonProps: { title: '확인했어요', ...green },
    onConfirm,
  });
}

/** `amountText` is the total with its thousands commas and "원". */
export function EscrowPaymentAcceptBottomSheet(
  navigation: AppNavigation,
  amountText: string,
  onConfirm: () => void,
) {
  // The amount goes into the title as it stands: "480,000원" gives "480,000원을 결제합니다". The particle
  // "을" is fixed and fits a text that ends in "원", so a bare number would read wrong.
  OpenConfirmBottomSheet(navigation, {
    title: `선택한 수업의 수업료\n${amountText}을 결제합니다`,
    description: '수업료 결제를 위해\n아래의 버튼을 눌러 가상계좌를 발급해주세요.',
    cancelButtonTitle: '취소',
    buttonProps: { title: '가상계좌 발급하기', ...green },
    onConfirm,
  });
}

/** `refusesAll`: nothing is paid, and the button says so. */
export function EscrowPaymentRejectBottomSheet(
  navigation: AppNavigation,
  onConfirm: () => void,
  refusesAll = false,
) {
  // `refusesAll` changes nothing but the words on the button. The same `onConfirm` runs either
  // way, so the caller has to know for itself which lessons were chosen.
  OpenConfirmBottomSheet(navigation, {
    title: '결제하지 않는 수업이 있어요!',
    body: (
      <SheetText style={Style({ mt: 12, mx: 4 })}>
        선택하지 않은 수업은{' '}
        <Text style={Style({ t: 'h3-m', tColor: Color.ZidudiVov })}>거절 처리</Text>되어 선생님과
        수업이 진행되지 않아요. 그대로 진행하시겠어요?
      </SheetText>
    ),
    cancelButtonProps: { title: '다시 선택', ...quiet, style: Layout.fit },
    buttonProps: { title: refusesAll ? '결제 요청 거절' : '선택한 수업만 결제', ...red },
    onConfirm,
  });
}

/** Its button also leaves the page beneath the sheet. */
export function ChangeAccountInfoSuccessBottomSheet(navigation: AppNavigation) {
  OpenConfirmBottomSheet(navigation, {
    icon: illustration.card,
    title: '수업료 정산계좌를 변경했어요',
    description: '앞으로 정산될 모든 수업료를\n알려주신 계좌로 입금해드릴게요!',
    isSingleButton: true,
    // By the time this runs the sheet has left the stack, so `goBack` removes the page beneath.
    // Called earlier, it would merely close the sheet.
    onConfirm: () => navigation.goBack(),
  });
}

export function ChangeAccountInfoFailureBottomSheet(navigation: AppNavigation) {
  // With no `onConfirm` the button just closes the sheet, and the page beneath stays in place.
  OpenConfirmBottomSheet(navigation, {
    title: '계좌정보가 확인되지 않아요',
    description: '정확한 계좌정보를 입력해주셔야 수업료 정산이\n정상적으로 진행될 수 있어요.',
    body: (
      <GreyNote style={{ marginTop: 24 }} align="center">
        {'계좌정보를 가져오는데 실패했습니다.\n예금주, 은행, 계좌번호를 확인해주세요.'}
      </GreyNote>
    ),
    buttonProps: { title: '계좌정보 다시 입력', ...quiet },
  });
}

export function CanNotSignOutDueToEscrowClass(navigation: AppNavigation) {
  OpenConfirmBottomSheet(navigation, {
    icon: illustration._100.blockUser,
    title: '진행중인 안심결제 수업이 있어\n탈퇴할 수 없습니다',
    body: (
      <SheetText style={{ marginTop: 24 }}>
        안심결제 수업을 진행중인 학부모님과 협의 후, 수업을 종료하고 탈퇴를 진행해주세요.
      </SheetText>
    ),
    cancelButtonTitle: '닫기',
    buttonProps: { title: '안심결제 수업 목록 보기', ...green },
    // Runs after the sheet is gone, so the list opens over the page and not over the sheet.
    // `landing` names the tab and sub-tab with the running escrow lessons.
    onConfirm: () =>
      navigation.navigate('MyLessonListPage', {
        landing: { mainTab: 'escrow', subTab: 'in_progress' },
      }),
  });
}
