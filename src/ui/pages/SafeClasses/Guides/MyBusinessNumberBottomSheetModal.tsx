/*
 * Shows the number handed over by the screen that opens the sheet, with a button that leads to the
 * customer centre. Nothing is fetched or saved here, so the sheet shows just what its caller
 * passed.
 */
import { useScreenParams } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { Utility } from '@/utils/Utility';

/** The tutor's business number, which the customer centre alone can change. */
export default function MyBusinessNumberBottomSheetModal() {
  // The screen name is a type argument: it gives the params their type and vanishes at run time,
  // so it must be kept in step with the registered screen by hand.
  const { businessNumber } = useScreenParams<'MyBusinessNumberBottomSheetModal'>();
  // The back button is off and the close button on.
  return (
    <BottomSheet
      title="내 사업자등록번호"
      backButtonEnabled={false}
      closeBtnEnable
      contentContainerStyle={styles.body}
    >
      <Text style={styles.number}>{businessNumber}</Text>
      <Column style={styles.help}>
        <Text style={styles.text}>
          등록하신 사업자등록번호를 변경이 필요하시다면 아래 버튼을 탭하여 고객센터로 문의해주세요.
        </Text>
        <TextButton
          {...outline}
          isSmall
          title="고객센터 바로가기"
          style={styles.button}
          onPress={() => Utility.OpenURL(settings.customerCentre)}
        />
      </Column>
    </BottomSheet>
  );
}

/**
 * The number box has a minimum height, so it keeps its shape even when the text in it is empty.
 */
const styles = {
  body: Style({ px: 16, pt: 16, pb: 24, g: 12 }),
  number: Style({
    t: 'h3-m',
    tx: 'center',
    p: 16,
    minH: 56,
    r: Radius.md,
    tColor: Color.Grayscale_9,
    bgColor: Color.Grayscale_1,
  }),
  help: Style({ p: 16, g: 12, b: 1, bColor: Color.Grayscale_2, r: Radius.md }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  button: Style({ self: 'start' }),
};
