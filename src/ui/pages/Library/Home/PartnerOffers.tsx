/*
 * Lists partner products as pressable banners under an introduction. Each offer carries its own
 * way to open: some navigate to a page of the app, others open a web page whose address is built
 * from the user and the device. The component only hands navigation and user to the pressed offer,
 * so a further offer needs an entry in the table and nothing else here.
 */
import { device } from '@/platform/device';
import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import type { LoginUser } from '@/records/user';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';

interface Offer {
  name: string;
  picture: SizedImageProps['source'];
  /**
   * Receives navigation and user at the press, because the offers are built outside a component,
   * where no hook can be called.
   */
  open: (navigation: AppNavigation, user: LoginUser) => void;
}

/** The page of a partner's product on the web site. */
const productAddress = (product: number, { id, userRole }: LoginUser) =>
  `${settings.servers.WebServer}/content/partner/product/${product}?userId=${id}&userRole=${userRole}&device=${device.systemName}`;

/**
 * Binds the number now and leaves the rest for the press: product(3) gives a function that opens
 * the address with /content/partner/product/3 and the user's id, role and system in its query.
 */
const product =
  (number: number): Offer['open'] =>
  (navigation, user) =>
    OpenControlledWebviewPage(navigation, {
      uri: productAddress(number, user),
      title: '',
      headerShown: false,
    });

const { banner, present } = AppAssets.images.illustration;

/**
 * The names must stay distinct, since they serve as React keys of the banners as well as their
 * labels.
 */
const offers = (): Offer[] => [
  {
    name: '국어 문제은행',
    picture: banner.banner_2000,
    open: ({ navigate }) => navigate('LearningContentIAPDetailPage'),
  },
  {
    name: '수학 문제은행',
    picture: banner.banner_vudu,
    open: ({ navigate }) => navigate('LearningContentVuduDetailPage'),
  },
  { name: '영단어 학습', picture: banner.banner_vocagarden, open: product(1) },
  {
    name: '자기소개서 컨설팅',
    picture: banner.banner_resume_help,
    open: ({ navigate }) => navigate('LearningContentResumeHelpDetailPage'),
  },
  { name: '과학 문제은행', picture: banner.banner_labnote, open: product(3) },
  { name: '실전 모의고사', picture: banner.banner_mocking, open: product(4) },
  { name: '발성 수업', picture: banner.banner_voicecoach, open: product(5) },
  { name: '수업 계획표', picture: banner.banner_timeplan, open: product(6) },
];

/** What partners sell to tutors for less. */
export function PartnerOffers({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  // Takes off the section's padding of 15 on both sides: a screen 390 wide gives a banner of 360
  // by 360 / 1.43, about 252.
  const width = useScreenSize().width - 30;
  return (
    <Section title="벨모과외 선생님 전용 특별혜택" style={styles.section}>
      <PictureRow
        picture={present}
        size={80}
        style={styles.intro}
        text={
          <>
            학원만 비싸게 쓰던 문제은행과 자기계발 수업을 벨모과외 선생님만의 가격으로 준비했어요.
            {'\n보유한 '}
            <Text style={styles.strong}>학습자료 캐시</Text>로 한 번 더 할인받아 보세요!
          </>
        }
      />
      {offers().map(({ name, picture, open }) => (
        <ThrottledPressable
          key={name}
          aria-label={name}
          style={styles.banner}
          onPress={() => open(navigation, user)}
        >
          <SizedImage source={picture} width={width} height={width / 1.43} />
        </ThrottledPressable>
      ))}
    </Section>
  );
}

const styles = {
  section: Style({ px: 15 }),
  intro: Style({ p: 16, g: 12, r: 12, bgColor: Color.Grayscale_1 }),
  strong: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  banner: { borderRadius: 12, overflow: 'hidden' },
} as const;
