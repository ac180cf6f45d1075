/*
 * Decides which tiles a member sees, in which order and with what words. `tilesOf` builds the
 * shared tiles first, then picks a list by role: parents and tutees get their own, everybody else
 * the general one, with two more in front for tutors. `CommunityTab` draws the result and calls a
 * tile's `open` with its navigation.
 */
import type { ImageSourcePropType } from 'react-native';

import type { AppNavigation } from '@/platform/navigation';
import type { UserRole } from '@/records/user';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { OpenHelpCentre } from '@/ui/components/web/openers';
import { goUniversityCommunity } from '@/ui/pages/AdmissionCases';

import {
  goMentoringCommunity,
  goParentSalon,
  goTuteeSalon,
  goTutorCommunity,
  goTutorParentCommunity,
} from '../openers';

export interface Tile {
  /** Asked for when it is drawn. */
  icon: () => ImageSourcePropType;
  bgColor: string;
  /**
   * Also the React key in `CommunityTab`, so no two tiles of one list may share it.
   */
  title: string;
  /**
   * May hold one line break: `TileButton` turns the first into a space on narrow screens and would
   * leave a second.
   */
  description: string;
  open: (navigation: AppNavigation) => void;
}

const pictures = AppAssets.images.illustration;

/** The ways into the community for a role; `tutors` is how many there are, such as "12만". */
export function tilesOf(role: UserRole | undefined, tutors?: string): Tile[] {
  // Brings its own space: "12만" gives "12만 " before the text, and without a number the text starts
  // with no gap.
  const count = tutors ? `${tutors} ` : '';
  const admissionCases: Tile = {
    icon: () => pictures.database_B,
    bgColor: Color.VelmosBlue_L3,
    title: '대학 합격사례',
    description: `${count}벨모과외 선생님들의 합격 데이터`,
    open: goUniversityCommunity,
  };
  // The same board and picture for each reader; only the words differ between parents, who ask
  // there, and those who answer.
  const parentBoard = (title: string, description: string): Tile => ({
    icon: () => pictures.cstalk,
    bgColor: Color.VelmosYellow_L3,
    title,
    description,
    open: goTutorParentCommunity,
  });
  const mentoring = (description: string): Tile => ({
    icon: () => pictures.QandA,
    bgColor: Color.ZuzodiRizuz_L3,
    title: '멘토링',
    description,
    open: goMentoringCommunity,
  });

  if (role === 'parent') {
    return [
      {
        icon: () => pictures.Loudspeaker_P,
        bgColor: Color.VelmosPink_L3,
        title: '지역별 엄마살롱',
        description: '맘카페보다 좋은 우리동네 커뮤니티',
        open: goParentSalon,
      },
      parentBoard('선생님들에게', '더 자세한 내용으로 선생님들에게 과외 상담을\n받아보세요'),
      admissionCases,
    ];
  }
  if (role === 'tutee') {
    return [
      mentoring(`${count}벨모과외 선생님께 무엇이든 질문하는\n종합 고민상담소`),
      {
        icon: () => pictures.Loudspeaker_B,
        bgColor: Color.VelmosPurple_L3,
        title: '학생 광장',
        description: '전국 벨모과외 학생들과 소통하는 커뮤니티',
        open: goTuteeSalon,
      },
      admissionCases,
    ];
  }
  const forAll = [
    parentBoard('학부모 상담', '학부모님들의 고민과 질문을 해결해드리는 공간'),
    mentoring('나의 지식과 재능을 벨모과외 학생들과 나누는 공간'),
    admissionCases,
  ];
  // An undefined role ends here too, with the three general tiles; a tutor gets five.
  if (role !== 'tutor') return forAll;
  return [
    {
      icon: () => pictures.guidebook,
      bgColor: Color.Grayscale_1,
      title: '벨모과외 궁금증 해결센터',
      description: '이용방법, 정책 등에 관한 벨모과외 공식답변 확인하기',
      open: (navigation) => OpenHelpCentre(navigation, role),
    },
    {
      icon: () => pictures.Loudspeaker_Purple,
      bgColor: Color.VelmosPurple_L3,
      title: '선생님 광장',
      description: `${count}벨모과외 선생님과 함께하는 커뮤니티`,
      open: goTutorCommunity,
    },
    ...forAll,
  ];
}
