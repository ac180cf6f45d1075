/*
 * Shows a sheet with two ways out: return to the standard rules, or leave them for good. Returning
 * just closes the sheet, while leaving also tells the opener.
 */
import { useAppNavigation, useCheckedParams, useGoesWith } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** Asks a member back who leaves the standard rules without agreeing to them. */
export default function ExitStdRuleAgreeModal() {
  const { goBack } = useAppNavigation();
  // onCancel belongs to the leave button, not to the one that returns to the rules.
  const { onCancel, page } = useCheckedParams<'ExitStdRuleAgreeModal'>('page');
  useGoesWith(page);
  const leave = () => {
    // The sheet goes first, so an onCancel that goes back again acts on the page beneath and not
    // on this sheet.
    goBack();
    onCancel?.();
  };
  return (
    <PictureSheet
      picture={AppAssets.images.illustration.noReport}
      title="정말 화면을 나가시겠어요?"
      description={
        '과외 서비스 이용을 위한 필수 이용약관인\n벨모과외 표준규정에 동의하지 않으면\n과외 매칭 기능을 이용하실 수 없어요.'
      }
      closesBy="buttons"
      buttons={
        <Column style={styles.buttons}>
          <TextButton {...quiet} title="나가기" onPress={leave} />
          <TextButton title="표준규정 다시 확인하기" onPress={goBack} />
        </Column>
      }
    />
  );
}

const styles = { buttons: { ...Layout.fit, ...Style({ g: 8 }) } };
