/*
 * Lists three guides to the library, each as a row with a picture, a title and a button. The rows
 * are drawn from one array, so another guide needs only another entry there. The first opens an
 * address from the settings, while the other two lead to pages of the app.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { type SizedImageProps } from '@/ui/components/images/SizedImage';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Utility } from '@/utils/Utility';

import { suggestion } from '../shared/entries';

interface Guide {
  picture: SizedImageProps['source'];
  tint: string;
  title: string;
  onPress: () => void;
}

const { guidebook, bookcash, idea } = AppAssets.images.illustration;

export function Guides({ isTutor }: { isTutor?: boolean }) {
  const { navigate } = useAppNavigation();
  const { libraryForTutor, libraryForLearners } = settings.guides;
  const guides: Guide[] = [
    {
      picture: guidebook,
      tint: Color.ZuzodiRizuz_L3,
      title: '학습자료 찾기 이용방법 안내',
      // While isTutor is undefined, the guide for learners is opened.
      onPress: () => Utility.OpenURL(isTutor ? libraryForTutor : libraryForLearners),
    },
    {
      picture: bookcash,
      tint: Color.VelmosOrange_L3,
      title: '벨모과외에서 학습자료 판매하는 방법',
      onPress: () => navigate('LearningContentSellingGuidePage'),
    },
    {
      picture: idea,
      tint: Color.VelmosYellow_L1,
      title: '학습자료찾기 아이디어 제안',
      // Suggestions have no page of their own here: the list page is opened with their category as
      // its parameter.
      onPress: () => navigate('LearningContentListPage', { category: suggestion }),
    },
  ];
  // The title is also the key of a row, so no two guides may share one.
  return (
    <Section>
      {guides.map(({ picture, tint, title, onPress }) => (
        <Row key={title}>
          <PictureRow picture={picture} size={44} tint={tint} title={title} style={Layout.fit} />
          <TextButton {...outline} isSmall title="바로가기" onPress={onPress} />
        </Row>
      ))}
    </Section>
  );
}
