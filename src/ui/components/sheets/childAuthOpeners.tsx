/*
 * Opens the two confirm sheets around a child's identity check: one explains which button to
 * press, the other asks for the child's consent. Both pass onConfirm without isSingleButton, so
 * OpenConfirmBottomSheet gives them two buttons.
 */
import type { AppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { green, lightGreen } from '../buttons/looks';
import { SheetText, SmsAuthGuide } from './confirmBodies';
import { OpenConfirmBottomSheet } from './openers';

const title = '자녀 신원인증은\n문자(SMS)로 진행해주세요';

export function OpenNeedSmsAuthBottomSheet(navigation: AppNavigation, onConfirm: () => void) {
  // No onCancel is passed, so "닫기" closes the sheet without calling anything of the caller's.
  OpenConfirmBottomSheet(navigation, {
    title,
    body: <SmsAuthGuide />,
    cancelButtonTitle: '닫기',
    buttonProps: { title: '인증하기', ...green },
    onConfirm,
  });
}

export function ConfirmChildAuthBottomSheet(navigation: AppNavigation, onConfirm: () => void) {
  // Layout.fit replaces the cancel button's default width of 100, so both buttons are laid out by
  // the same style, with a gap of 12 between them.
  OpenConfirmBottomSheet(navigation, {
    icon: AppAssets.images.illustration._100.Pass,
    title,
    description:
      '방금 인증한 자녀분의 PASS 정보를 활용하기 위해 \n해당 자녀분의 정보제공 동의가 필요해요.\n자녀의 동의를 받으셨다면\n[동의] 버튼을 선택해주세요.',
    body: (
      <SheetText style={Style({ mt: 16, tColor: Color.ZidudiVov })}>
        [미동의] 선택 시, 방금 인증한 정보는 삭제됩니다.
      </SheetText>
    ),
    buttonWrapperStyle: { gap: 12 },
    cancelButtonProps: {
      title: '미동의',
      ...lightGreen,
      style: Layout.fit,
    },
    buttonProps: { title: '동의', ...green },
    onConfirm,
  });
}
