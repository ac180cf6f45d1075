/*
 * Decides which tiles the first screen of the home shows for a role, and with what words. Tiles
 * that never change are constants; those that mention a member count are functions of Counts.
 * homeLayoutOf picks the builder of the role and calls it, so fresh counts need a fresh call.
 * While a count is unknown the texts fall back to wording without a number.
 */
import type { ImageSourcePropType } from 'react-native';

import type { MemberRole } from '@/records/user';
import { settings } from '@/settings';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { Destination } from '@/ui/hooks/useDestinations';

const pictures = AppAssets.images.illustration;

/**
 * Both are finished texts, put into the descriptions as they are. A missing one means not known or
 * too small to show.
 */
export interface Counts {
  /** Display texts, such as "12만". */
  tutors?: string;
  tutees?: string;
}

export interface Tile {
  /** Asked for when it is drawn: no home shows all of them. */
  icon: () => ImageSourcePropType;
  bgColor: string;
  title: string;
  description: string;
  action: Destination;
}

/** What a phone shows at once: `layoutBelow.ts` has the rest. */
export interface HomeLayout {
  /** The first row's two columns; a tile alone in its column is as high as the two beside it. */
  columns: [Tile[], Tile[]];
  pair: [Tile, Tile];
}

const mint = Color.ZuzodiRizuz_L3;
const blue = Color.VelmosBlue_L3;
const yellow = Color.VelmosYellow_L3;
const purple = Color.VelmosPurple_L3;
const pink = Color.VelmosPink_L3;
const orange = Color.VelmosOrange_L3;

/**
 * Exported because tutees and parents meet this tile further down, in layoutBelow.ts, whereas
 * tutors have it in their second column here.
 */
export const safePlaces: Tile = {
  icon: () => pictures.location,
  bgColor: yellow,
  title: '안전한 과외장소 찾기',
  description: '안전하고 편리한 과외공간 찾기 ',
  action: 'safePlaces',
};

/**
 * With satisfies each entry is checked as a Tile while the keys stay known, so a misspelt
 * fixed.name fails to compile. A Record annotation would let it through.
 */
const fixed = {
  myLessons: {
    icon: () => pictures.book,
    bgColor: blue,
    title: '내 수업',
    description: '내 수업과 성사내역\n한눈에 보기',
    action: 'myLessons',
  },
  mentoring: {
    icon: () => pictures.QandA,
    bgColor: yellow,
    title: '멘토링 게시판',
    description: '선생님께 무엇이든\n질문하는 고민상담소',
    action: 'mentoring',
  },
  salon: {
    icon: () => pictures.Loudspeaker_P,
    bgColor: pink,
    title: '지역별 엄마살롱',
    description: '맘카페보다 좋은\n우리동네 커뮤니티',
    action: 'salon',
  },
  tuteeSquare: {
    icon: () => pictures.Loudspeaker_P,
    bgColor: pink,
    title: '학생 광장',
    description: '전국 학생들과\n소통하는 커뮤니티',
    action: 'tuteeSquare',
  },
  lectures: {
    icon: () => pictures.video,
    bgColor: orange,
    title: settings.lectures.name,
    description: '대치동 교육 정보를\n인강으로 간편하게',
    action: 'lectures',
  },
  contentsForTutor: {
    icon: () => pictures.folder,
    bgColor: orange,
    title: '학습자료 찾기',
    description: '수업 퀄리티를 올려줄\n고퀄 자료 다운받기',
    action: 'learningContent',
  },
  benefits: {
    icon: () => pictures.diamond,
    bgColor: blue,
    title: '벨모과외 회원혜택',
    description: '내 레벨에서 받을 수 있는 모든 혜택 확인하기',
    action: 'benefits',
  },
} satisfies Record<string, Tile>;

/**
 * The space belongs to the count and goes with it: "2만" gives "2만 학생/학부모에게", and no count gives
 * "학생/학부모에게" without a leading gap.
 */
const findStudents = ({ tutees }: Counts): Tile => ({
  icon: () => pictures.paperAirplane,
  bgColor: mint,
  title: '과외학생 찾기',
  description: `${tutees ? `${tutees} ` : ''}학생/학부모에게\n무제한 과외제안`,
  action: 'searchRequests',
});

/**
 * Here the two cases are separate sentences, since the line break too moves when the count is
 * missing.
 */
const tutorSquare = ({ tutors }: Counts): Tile => ({
  icon: () => pictures.Loudspeaker_Purple,
  bgColor: purple,
  title: '선생님 광장',
  description: tutors
    ? `${tutors} 선생님과\n함께하는 커뮤니티`
    : '벨모과외 선생님들과 함께하는 커뮤니티',
  action: 'tutorSquare',
});

const findTutors = ({ tutors }: Counts): Tile => ({
  icon: () => pictures.paperAirplane,
  bgColor: mint,
  title: '과외선생님 찾기',
  description: `${tutors ? `${tutors} ` : ''}선생님과\n무제한 무료 상담`,
  action: 'searchTutors',
});

/**
 * Takes its text finished, because tutees and parents word the count differently. Each caller
 * therefore has to handle the missing count itself.
 */
const admissionCases = (description: string): Tile => ({
  icon: () => pictures.database,
  bgColor: purple,
  title: '대학 합격사례',
  description,
  action: 'admissionCases',
});

/**
 * Builders rather than ready layouts, as the counts may arrive after this module has loaded.
 */
const layouts: Record<MemberRole, (counts: Counts) => HomeLayout> = {
  tutor: (counts) => ({
    columns: [
      [findStudents(counts), tutorSquare(counts)],
      [fixed.myLessons, safePlaces],
    ],
    pair: [fixed.contentsForTutor, fixed.benefits],
  }),
  // The single tile in the first column is deliberate in the type: a column may hold any number of
  // tiles, while pair must hold exactly two.
  tutee: (counts) => ({
    columns: [[findTutors(counts)], [fixed.myLessons, fixed.mentoring]],
    pair: [
      fixed.tuteeSquare,
      admissionCases(
        counts.tutors ? `전국 ${counts.tutors}명의\n과외 선생님` : '전국의\n과외 선생님',
      ),
    ],
  }),
  parent: (counts) => ({
    columns: [[findTutors(counts)], [fixed.myLessons, fixed.salon]],
    pair: [
      fixed.lectures,
      admissionCases(
        counts.tutors
          ? `${counts.tutors} 선생님의\n합격 데이터`
          : '벨모과외 선생님들의\n합격 데이터',
      ),
    ],
  }),
};

/**
 * Tiles with counts are new objects on each call, but the fixed ones are shared between calls and
 * roles and must not be changed in place.
 */
export const homeLayoutOf = (role: MemberRole, counts: Counts) => layouts[role](counts);
