/*
 * Holds the guides offered to a member, as a ready list for each role. The addresses come from the
 * settings, while the texts and pictures are fixed here, and everything is built once when the
 * module loads.
 */
import type { ImageSourcePropType } from 'react-native';

import type { MemberRole } from '@/records/user';
import { settings } from '@/settings';
import { AppAssets } from '@/theme/assets';

const pictures = AppAssets.images.illustration;
const { guides } = settings;

export interface Guide {
  icon: ImageSourcePropType;
  title: string;
  description: string;
  uri: string;
}

/**
 * The renewal guide reads the same for each role and differs in its address alone.
 */
const renewal = (uri: string): Guide => ({
  icon: pictures.guidebook,
  title: '새로워진 벨모과외! 이렇게 바뀌었어요',
  description: '벨모과외 서비스가 전면 리뉴얼되었어요.\n주요 변경사항을 바로 확인해보세요!',
  uri,
});

/**
 * Parents and tutees share these very objects, so a change here shows in both lists.
 */
const forLearners: Guide[] = [
  {
    icon: pictures.rocket,
    title: '원하는 선생님 빠르게 구하는 법',
    description: '나에게 딱맞는 선생님을 빠르게 만나보세요!',
    uri: guides.findTutor,
  },
  {
    icon: pictures.diamond,
    title: '놓치면 안되는 벨모과외 혜택 안내',
    description: '현금 페이백 혜택 등 다양한\n벨모과외 혜택을 지금 바로 받아보세요!  ',
    uri: guides.benefits,
  },
];

/**
 * Typed by MemberRole, so a new role won't compile until it has a list.
 */
export const guidesOf: Record<MemberRole, Guide[]> = {
  tutor: [
    renewal(guides.renewalForTutor),
    {
      icon: pictures.trophyup,
      title: '랭킹 올리는 과외 성사등록법',
      description: '성사등록으로 선생님 랭킹을 높이고, 과외를 더 많이, 더 빠르게 구해보세요!',
      uri: guides.ranking,
    },
    {
      icon: pictures.tip,
      title: '벨모과외에서 과외 잘 구하는 법',
      description: '벨모과외 인기 선생님들이 알려주는\n꿀팁들을 확인해보세요!',
      uri: guides.findStudents,
    },
  ],
  parent: [renewal(guides.renewalForParent), ...forLearners],
  tutee: [renewal(guides.renewalForTutee), ...forLearners],
};
