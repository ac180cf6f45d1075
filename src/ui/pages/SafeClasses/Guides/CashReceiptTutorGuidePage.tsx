/*
 * Shows a tutor two scrolling sections of pictures, the gains first and the way there second,
 * above a footer that stays in place. The footer's first button opens a web guide to getting the
 * licence; the second leads to the page where it is filed, with the document already on record if
 * there is one.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { GuideSection, WidePicture } from '@/ui/components/guides/parts';

const { large_images } = AppAssets.images;

/**
 * The order here is the order on the page. Both picture lists are fixed, which is why the index
 * can serve as key.
 */
const chances = [
  { source: large_images.cashReceiptTutorGuide1, ratio: 0.8848 },
  { source: large_images.cashReceiptTutorGuide2, ratio: 0.6687 },
  { source: large_images.cashReceiptTutorGuide3, ratio: 0.6363 },
];
const steps = [
  { source: large_images.cashReceiptTutorGuide4, ratio: 1.4449 },
  { source: large_images.cashReceiptTutorGuide5, ratio: 0.6164 },
  { source: large_images.cashReceiptTutorGuide6, ratio: 0.6164 },
];

/**
 * Used both to find a filed licence and to start a new one, so the two cannot drift apart.
 */
const LICENCE = 'BUSINESS_LICENSE';
/**
 * The const assertion keeps the glyph's type as the literal 'clipboard' instead of any string.
 */
const ballot = { glyph: 'clipboard', glyphColor: Color.VelmosPurple } as const;

/** Invites a tutor to file a business licence, with which cash receipts can be given. */
export default function CashReceiptTutorGuidePage() {
  const navigation = useAppNavigation();
  const { myTutoringAuthInfo } = useGetTutoringAuthMyInfo();
  // Undefined while the info is not there yet, and also when no document has this type; the button
  // then passes an item with nothing but the docType. If several match, the first is taken.
  const filed = myTutoringAuthInfo?.listAuthDoc.find(({ docType }) => docType === LICENCE);
  return (
    <PageView style={styles.page}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
        <GuideSection {...ballot} title={'현금영수증 발급 가능한\n선생님이 되면 얻는 3가지 기회!'}>
          {chances.map((one, index) => (
            <WidePicture key={index} {...one} />
          ))}
        </GuideSection>
        <GuideSection {...ballot} title={'어떻게 현금영수증 발급 가능한\n선생님이 될 수 있나요?'}>
          {steps.map((one, index) => (
            <WidePicture key={index} {...one} />
          ))}
        </GuideSection>
      </ScrollView>
      <Column style={styles.footer}>
        <TextButton
          {...lightGreen}
          title="사업자등록증 발급 방법 보기"
          onPress={() =>
            OpenCommonWebviewPage(navigation, { uri: settings.documentGuides.businessLicense })
          }
        />
        <TextButton
          title="사업자등록증 인증하기"
          onPress={() =>
            navigation.navigate('TutoringAuthenticationDetailPage', {
              documentItem: filed ?? { docType: LICENCE },
            })
          }
        />
      </Column>
    </PageView>
  );
}

/**
 * The page has no padding of its own, so the footer's white reaches the edges and its content is
 * set in by 16.
 */
const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8 }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 8, bgColor: Color.White }),
};
