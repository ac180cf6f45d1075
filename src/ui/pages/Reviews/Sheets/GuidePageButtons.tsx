/*
 * Puts two buttons under an explanation: one goes back, the other hands `page` to
 * `Utility.OpenURL`. The second does not navigate, so the sheet stays open behind the web page.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { lightGreen, quiet } from '@/ui/components/buttons/looks';
import { Utility } from '@/utils/Utility';

interface Props {
  /**
   * Names only the second button; the wording of the first is fixed.
   */
  title: string;
  /**
   * The address to open, chosen by the sheet that uses these buttons.
   */
  page: string;
}

/** Ends an explanation: closes it, or opens the web page that tells more. */
export function GuidePageButtons({ title, page }: Props) {
  const navigation = useAppNavigation();
  return (
    <ButtonRow style={styles.row}>
      <TextButton
        title="닫기"
        {...quiet}
        style={styles.close}
        onPress={() => navigation.goBack()}
      />
      <TextButton
        title={title}
        {...lightGreen}
        style={Layout.fit}
        onPress={() => Utility.OpenURL(page)}
      />
    </ButtonRow>
  );
}

const styles = {
  row: Style({ g: 8, px: 16, pt: 24, pb: 12 }),
  close: Style({ w: 100 }),
};
