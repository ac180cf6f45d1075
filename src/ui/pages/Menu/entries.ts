/*
 * Holds the whole menu as one fixed list of sections and cuts it down to what a given member may
 * find. An entry names its action instead of carrying a function, which lets the list live outside
 * React; MenuTab looks the name up in the result of useMenuActions. menuOf keeps the order of the
 * list, drops entries meant for other roles, drops the tax entry out of season, and then drops
 * sections left empty.
 */
import type { ImageSourcePropType } from 'react-native';

import type { MemberRole } from '@/records/user';
import { settings } from '@/settings';
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';

import type { MenuAction } from './useMenuActions';

const pictures = AppAssets.images.illustration;

export interface MenuEntry {
  /**
   * Also serves as the React key of its line, so no two entries that one role sees in a section
   * may share a title.
   */
  title: string;
  /**
   * A function, so the picture is looked up when the line is drawn and not when this list is
   * built.
   */
  icon: () => ImageSourcePropType;
  /** Of the disc behind the icon. */
  tint: string;
  mark?: 'HOT' | 'NEW';
  /** Stands behind the title. */
  tag?: string;
  /**
   * Must be a key of what useMenuActions returns, so a misspelt name fails the type check. Several
   * entries may share one action.
   */
  action: MenuAction;
  /** Everybody finds it when missing. */
  roles?: readonly MemberRole[];
}

/**
 * The title is both the heading on the page and the React key of the section, so it has to be
 * unique among the sections.
 */
export interface MenuSection {
  title: string;
  entries: readonly MenuEntry[];
}

/**
 * As const keeps the literal 'tutor'; a plain array would widen to string[] and no longer fit the
 * roles of an entry.
 */
const tutors = ['tutor'] as const;
const learners = ['tutee', 'parent'] as const;

const mint = Color.ZuzodiRizuz_L3;
const blue = Color.VelmosBlue_L3;
const yellow = Color.VelmosYellow_L3;
const purple = Color.VelmosPurple_L3;
const pink = Color.VelmosPink_L2;
const orange = Color.VelmosOrange_L3;

/**
 * The order here is the order on the screen. For a parent with hasTax false, menuOf leaves four
 * sections with 2, 3, 3 and 5 entries; the one for teaching jobs falls away because its only entry
 * is for tutors.
 */
const sections: readonly MenuSection[] = [
  {
    title: '과외',
    entries: [
      {
        title: '과외학생 찾기',
        icon: () => pictures.paperAirplane,
        tint: mint,
        mark: 'HOT',
        action: 'searchRequests',
        roles: tutors,
      },
      {
        title: '다른 선생님 소개서 참고하기',
        icon: () => pictures.teacherIdNegative,
        tint: purple,
        action: 'searchTutors',
        roles: tutors,
      },
      {
        title: '과외선생님 찾기',
        // Shares its action with the tutors' entry above under another title. The roles keep the
        // two apart, so nobody sees both.
        icon: () => pictures.FindTeacher,
        tint: mint,
        mark: 'HOT',
        action: 'searchTutors',
        roles: learners,
      },
      {
        title: '다른 학생학부모 목록',
        icon: () => pictures.searching,
        tint: purple,
        action: 'searchRequests',
        roles: learners,
      },
      {
        title: '과외 잘 구하는 법',
        icon: () => pictures.tip,
        tint: yellow,
        action: 'findingGuide',
        roles: tutors,
      },
      {
        title: '수업 잘하는 법',
        icon: () => pictures.teacher,
        tint: orange,
        action: 'teachingGuide',
        roles: tutors,
      },
    ],
  },
  {
    title: '강사 채용',
    entries: [
      {
        title: '학원강사 채용공고',
        icon: () => pictures.microphone,
        tint: pink,
        action: 'academyJobs',
        roles: tutors,
      },
    ],
  },
  {
    title: '학습/자료',
    entries: [
      {
        title: '합격예측기',
        icon: () => pictures._30.engineering,
        tint: purple,
        action: 'predictor',
        roles: learners,
      },
      {
        title: settings.lectures.name,
        // This title comes from the settings, so a new name there changes the line and its key
        // together.
        icon: () => pictures.video,
        tint: blue,
        action: 'lectures',
        roles: ['parent'],
      },
      {
        title: '학습자료 찾기',
        // Without roles, so tutors, students and parents all find it.
        icon: () => pictures.folder,
        tint: yellow,
        action: 'learningContent',
      },
    ],
  },
  {
    title: '커뮤니티',
    entries: [
      {
        title: '선생님 광장',
        icon: () => pictures.Loudspeaker_Purple,
        tint: purple,
        action: 'tutorSquare',
        roles: tutors,
      },
      {
        title: '지역별 엄마살롱',
        icon: () => pictures.Loudspeaker_P,
        tint: pink,
        action: 'salon',
        roles: ['parent'],
      },
      {
        title: '멘토링',
        // Spelled out because neither of the two shared lists fits: tutors and students are in,
        // parents are not.
        icon: () => pictures.QandA,
        tint: mint,
        action: 'mentoring',
        roles: ['tutor', 'tutee'],
      },
      {
        title: '학생 광장',
        icon: () => pictures.Loudspeaker_P,
        tint: pink,
        action: 'tuteeSquare',
        roles: ['tutee'],
      },
      {
        title: '학부모 상담',
        icon: () => pictures.mom,
        tint: orange,
        action: 'tutorParentBoard',
        roles: tutors,
      },
      {
        title: '선생님들에게',
        // Leads to the same board as the tutors' entry before it, titled from the parents' side.
        icon: () => pictures.teacher,
        tint: mint,
        action: 'tutorParentBoard',
        roles: ['parent'],
      },
      {
        title: '대학 합격사례',
        icon: () => pictures.database,
        tint: blue,
        action: 'admissionCases',
      },
    ],
  },
  {
    title: '기타',
    entries: [
      {
        title: '벨모과외 회원혜택',
        icon: () => pictures.diamond,
        tint: blue,
        action: 'benefits',
      },
      {
        title: '벨모과외 궁금증 해결센터',
        icon: () => pictures.guidebook,
        tint: mint,
        action: 'help',
      },
      {
        title: '안전한 과외장소 찾기',
        icon: () => pictures.map,
        tint: yellow,
        mark: 'NEW',
        action: 'safePlaces',
      },
      {
        title: '5월 종소세 신고 지원 서비스',
        // menuOf recognises this entry by its action 'tax', not by its title. Renaming the action
        // means changing that filter as well, or the entry would stay all year.
        icon: () => pictures.tax,
        tint: purple,
        mark: 'NEW',
        action: 'tax',
      },
      {
        title: '벨모과외에 의견 보내기',
        icon: () => pictures.idea,
        tint: orange,
        action: 'opinion',
      },
      {
        title: '고객센터',
        icon: () => pictures.cstalk,
        tint: mint,
        tag: '카카오톡 플러스 친구',
        action: 'customerCentre',
      },
    ],
  },
];

/** What a member of that role finds in the menu; `hasTax`: while taxes are being declared. */
export const menuOf = (role: MemberRole, hasTax: boolean): MenuSection[] =>
  sections
    .map(({ title, entries }) => ({
      title,
      entries: entries.filter(
        ({ roles, action }) => (roles?.includes(role) ?? true) && (hasTax || action !== 'tax'),
      ),
    }))
    .filter(({ entries }) => entries.length > 0);
