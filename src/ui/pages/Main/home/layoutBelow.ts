/*
 * Lists what the home shows further down for each role: two tiles side by side and a set of wide
 * rows. It is plain data with no counts in it, so it is looked up by role and not built by a call.
 * The tile type and the tile for safe places come from layout.ts, which keeps both parts of the
 * home alike.
 */
import type { ImageSourcePropType } from 'react-native';

import type { MemberRole } from '@/records/user';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { Destination } from '@/ui/hooks/useDestinations';

import { safePlaces, type Tile } from './layout';

const pictures = AppAssets.images.illustration;

/**
 * Like a tile, a row asks for its picture when it is drawn, so listing it here loads nothing by
 * itself.
 */
interface WideRow {
  icon: () => ImageSourcePropType;
  text: string;
  action: Destination;
}

interface OtherTiles {
  pair: [Tile, Tile];
  rows: WideRow[];
}

/**
 * One object serves both tutees and parents; a row meant for one of them needs a separate object
 * first. The tutor's pair leaves out the safe places because that tile already stands on the
 * tutor's first screen.
 */
const ofLearners: OtherTiles = {
  pair: [
    {
      icon: () => pictures.folder,
      bgColor: Color.ZuzodiRizuz_L3,
      title: '학습자료 찾기',
      description: '간편하게 다운받는\nPDF 학습자료',
      action: 'learningContent',
    },
    safePlaces,
  ],
  rows: [
    { icon: () => pictures.memo, text: '벨모과외 궁금증 해결센터', action: 'help' },
    { icon: () => pictures._30.engineering, text: '합격예측기', action: 'predictor' },
  ],
};

/** The tiles and rows below the first screen. */
export const otherTiles: Record<MemberRole, OtherTiles> = {
  tutor: {
    pair: [
      {
        icon: () => pictures.microphone,
        bgColor: Color.VelmosPink_L3,
        title: '학원강사 채용공고',
        description: '원하는 학원에\n즉시 지원하기',
        action: 'academyJobs',
      },
      {
        icon: () => pictures.guidebook,
        bgColor: Color.ZuzodiRizuz_L3,
        title: '궁금증 해결센터',
        description: '벨모과외 이용에 대한 모든 궁금증 해결하기',
        action: 'help',
      },
    ],
    rows: [
      {
        icon: () => pictures.tip_green,
        text: '벨모과외 선생님들이 쓰신 이용 팁 베스트',
        action: 'tutorSquareBest',
      },
      {
        icon: () => pictures.teacherIdNegative,
        text: '다른 선생님 소개서 참고하기',
        action: 'otherTutors',
      },
      { icon: () => pictures.rank, text: '선생님 랭킹', action: 'tutorRanking' },
      { icon: () => pictures._30.document, text: '멘토링 게시판', action: 'mentoring' },
    ],
  },
  tutee: ofLearners,
  parent: ofLearners,
};
