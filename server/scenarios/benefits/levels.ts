/*
 * Lists what membership brings, one row for each level and benefit, with the roles it is meant
 * for. fillBenefits stores the rows in this order and numbers them from 1, so a row put in the
 * middle shifts the stored ids of those after it. The id inside a benefit is a different number
 * and may repeat: a benefit that comes at several levels has a row for each.
 */
import type { MembershipBenefit } from '@/records/membership';
import type { UserRole } from '@/records/user';
import { picture } from '../build';

/**
 * Roles left undefined set no limit to certain members, as with the coupons of level 0 that are
 * open to everyone.
 */
type Brings = [level: number, roles: UserRole[] | undefined, benefit: MembershipBenefit];

const tutors: UserRole[] = ['tutor'];
const learners: UserRole[] = ['tutee', 'parent'];

/**
 * The cards of levels 4, 5 and 6 differ in name and colour alone and share the id 149. What tells
 * them apart in the store is the row's number: 10, 11 and 13. 'Premium Class' becomes the start of
 * the title, so the name is passed without the words that follow it.
 */
const nameCard = (name: string, backgroundColor: string): MembershipBenefit => ({
  id: 149,
  title: `${name} 선생님 명함`,
  description: '선생님의 이름을 더 빛나게 할 명함 200장을 댁으로 보내드려요.',
  icon: picture('benefit-card'),
  buttonAction: 'detail',
  buttonName: '자세히 보기',
  specialBenefit: { tag: '인기 혜택', backgroundColor },
});
/**
 * The same object stands in the rows for levels 5 and 6, so an edit here shows at both. Should the
 * two ever differ, this needs to become a function, as the name card is.
 */
const busAdvertisement: MembershipBenefit = {
  id: 152,
  title: '스타강사 버스광고',
  description: '주요 학군지를 달리는 버스에 선생님을 석 달 동안 알려드려요.',
  icon: picture('benefit-bus'),
  buttonAction: 'detail',
  buttonName: '자세히 보기',
};

/** One benefit for each thing that a press can do, and for each look. */
export const levels: Brings[] = [
  [
    0,
    undefined,
    {
      id: 101,
      type: 'couponbook',
      title: '교육/생활지원 쿠폰',
      description: '카페부터 문구점까지, 회원이면 누구나 쓸 수 있어요.',
      icon: picture('benefit-coupon'),
      buttonAction: 'tab',
      buttonName: '쿠폰 보러 가기',
    },
  ],
  [
    0,
    tutors,
    {
      id: 102,
      title: '첫 수업 준비 안내서',
      description: '첫 만남부터 한 달 계획표까지 한 권에 담았어요.',
      icon: picture('benefit-book'),
      buttonAction: 'url',
      buttonName: '읽어보기',
      linkUrl: 'https://guide.example/first-lesson',
    },
  ],
  [
    1,
    undefined,
    {
      id: 111,
      type: 'cashback',
      title: '벨모과외 캐시백',
      description: '성사된 과외마다 학습자료실 캐시를 돌려드려요.',
      icon: picture('benefit-cash'),
      buttonAction: 'tab',
      buttonName: '받는 방법 보기',
    },
  ],
  [
    1,
    tutors,
    {
      id: 112,
      type: 'event',
      title: '10주년 감사 이벤트 응모',
      description: '한 번이라도 과외를 구하신 선생님이라면 응모할 수 있어요.',
      icon: picture('benefit-gift'),
      buttonAction: 'tab',
      buttonName: '응모하러 가기',
      specialBenefit: { tag: '기간 한정', tagBackgroundColor: '#FF6D00', tagTextColor: '#FFFFFF' },
    },
  ],
  [
    2,
    learners,
    {
      id: 121,
      title: '대입 컨설팅 신청권',
      description: '입시를 먼저 겪은 선배가 학생부를 함께 읽어드려요.',
      icon: picture('benefit-talk'),
      buttonAction: 'url',
      buttonName: '신청하기',
    },
  ],
  [
    2,
    tutors,
    {
      id: 122,
      title: '멤버십 전용 수업자료',
      description: '매달 첫째 날, 바로 쓸 수 있는 수업자료 다섯 가지를 열어드려요.',
      icon: picture('benefit-book'),
    },
  ],
  [
    3,
    undefined,
    {
      id: 131,
      type: 'couponbook',
      title: '레벨 3 전용 쿠폰 준비중',
      description: '더 큰 할인을 준비하고 있어요.',
      icon: picture('benefit-coupon'),
      buttonAction: 'ready',
      buttonName: '준비중',
    },
  ],
  [
    3,
    tutors,
    {
      id: 132,
      type: 'event',
      title: '레어 이벤트 준비중',
      icon: picture('benefit-gift'),
      buttonAction: 'ready',
      buttonName: '준비중',
    },
  ],
  [
    4,
    ['parent'],
    {
      id: 141,
      title: '학부모 교육 세미나 초대',
      description: '한 해에 두 번, 아이의 공부 습관을 이야기하는 작은 모임에 초대해요.',
      icon: picture('benefit-talk'),
    },
  ],
  [4, tutors, nameCard('Premium Class', '#D9FCF6')],
  [5, tutors, nameCard('Prestige Class', '#FFE8E5')],
  [5, tutors, busAdvertisement],
  [6, tutors, nameCard('Supreme Class', '#FFF0E5')],
  [6, tutors, busAdvertisement],
  [
    6,
    tutors,
    {
      id: 156,
      title: '스타강사 인터뷰 기사',
      description: '선생님의 이야기를 깊이 듣고 기사로 전해드려요.',
      icon: picture('benefit-news'),
      buttonAction: 'detail',
      buttonName: '자세히 보기',
    },
  ],
];
