import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import { OpenURL } from '@/utils/openUrl';

interface Props {
  title: string;
  page: string;
}

/** Ends an explanation: closes it, or opens the web page that tells more. */
export function GuidePageButtons({ title, page }: Props) {
  const navigation = useAppNavigation();
  return (
    <Row style={styles.row}>
      <TextButton
        title="닫기"
        buttonColor={Color.Grayscale_2}
        textColor={Color.Grayscale_6}
        style={styles.close}
        onPress={() => navigation.goBack()}
      />
      <TextButton
        title={title}
        buttonColor={Color.ZuzodiRizuz_L2}
        textColor={Color.ZuzodiRizuz_D1}
        style={Layout.fit}
        onPress={() => OpenURL(page)}
      />
    </Row>
  );
}

const styles = {
  row: Style({ g: 8, px: 16, pt: 24, pb: 12 }),
  close: Style({ w: 100 }),
};
