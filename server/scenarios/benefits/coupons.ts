/*
 * Builds the partners' coupons once, when the module loads, as one list that fillBenefits adds to
 * a town. What every coupon needs is given by position, and what differs by name. Two things
 * elsewhere lean on this list: fillBenefits marks 8601, 8602 and 8611 as used or issued by their
 * ids, and stackCoupons copies the first five entries by their position, so a new coupon placed
 * among those changes what is copied.
 */
import type { CouponKind } from '@/records/couponbook';
import type { UserRole } from '@/records/user';
import type { StoredBookCoupon } from '../../records/benefit';
import { picture } from '../build';

/**
 * Leaves out the fields that the leading tuple already sets, because more is spread last and would
 * otherwise replace them.
 */
type More = Omit<Partial<StoredBookCoupon>, 'id' | 'kind' | 'name' | 'logoUrl' | 'listOpenTarget'>;

const everybody: UserRole[] = ['tutor', 'tutee', 'parent'];
const learners: UserRole[] = ['tutee', 'parent'];

/**
 * Writes one target for each role, all with the same level. 8603 gives level 1 and no roles, and
 * so gets three targets at level 1. 8631 has to spell out level 0 to reach the roles behind it,
 * and gets two targets, for tutee and parent.
 */
const coupon = (
  [id, kind, name, logo, level = 0, roles = everybody]: [
    id: number,
    kind: CouponKind,
    name: string,
    logo: string,
    level?: number,
    roles?: UserRole[],
  ],
  more: More,
): StoredBookCoupon => ({
  id,
  kind,
  name,
  logoUrl: picture(logo).fileUrl,
  listOpenTarget: roles.map((userType) => ({ userType, level })),
  ...more,
});

const page = (path: string) => `https://coupon.example/${path}`;
/**
 * The const assertion keeps the literal type; as a plain string the value might not fit the
 * coupon's field once spread into it.
 */
const once = { codeCouponType: 'issue_code' } as const;
const daily = { codeCouponType: 'issue_code_daily' } as const;

/**
 * Codes to be had once or daily, coupons for the till and for a partner's page; some for a level.
 */
export const coupons: StoredBookCoupon[] = [
  coupon([8601, 'life', '하루한잔 커피', 'coupon-coffee'], {
    ...daily,
    discountDescription: '음료 1,000원 할인',
    description1: '매일 한 번, 전 매장에서 쓸 수 있어요.\n다른 할인과 함께 쓸 수 없어요.',
    descriptionUrl: page('coffee'),
  }),
  coupon([8602, 'life', '초록도시락 대치점', 'coupon-lunch'], {
    discount: 2000,
    description1: '수업 전 든든한 한 끼! 만 원 이상 주문하시면 할인해드려요.',
    address: '서울특별시 강남구 대치동 햇살빌딩 1층',
    areaUrl: page('map/lunch'),
  }),
  coupon([8603, 'life', '구름빨래방', 'coupon-laundry', 1], {
    ...once,
    discount: 5000,
    description1: '첫 이용 때 앱에서 쿠폰번호를 입력해주세요. &lt;내 정보 > 쿠폰&gt;',
    descriptionUrl: page('laundry'),
  }),
  coupon([8604, 'life', '든든한빵집', 'coupon-bread'], {
    discountDescription: '식빵 한 봉지를 사시면 한 봉지를 더 드려요',
    description1:
      '저녁 7시부터 문을 닫을 때까지 쓸 수 있어요. 다 팔린 날에는 다음에 꼭 다시 와주세요.',
    address: '서울특별시 송파구 잠실동 둥지상가 2층 204호, 놀이터 맞은편 파란 문',
  }),
  coupon([8605, 'life', '초록화분 정기배송', 'coupon-plant', 3], {
    type: 'company_issue',
    discount: 10_000,
    description1: '책상 위에 작은 숲을 보내드려요.',
    landingUrl: page('plant/members'),
    buttonName: '할인받으러 가기',
  }),
  coupon([8611, 'edu', '별빛강의', 'coupon-lecture'], {
    ...once,
    discountDescription: '한 달 수강권 50% 할인',
    description1: '처음 가입하시는 분께 드려요. 중등부터 고등까지 모든 과목을 들을 수 있어요.',
    descriptionUrl: page('lecture'),
    buttonName: '수강권 쿠폰 받기',
  }),
  coupon([8612, 'edu', '프린트모아', 'coupon-print'], {
    type: 'company_issue',
    discount: 3000,
    description1: '수업자료를 제본해서 다음 날 보내드려요.',
    landingUrl: page('print/members'),
    descriptionUrl: page('print'),
  }),
  coupon([8613, 'edu', '연필깎는 문방구', 'coupon-pencil', 2], {
    discount: 1500,
    address: '서울특별시 서초구 서초동 은행나무길 12',
    areaUrl: page('map/pencil'),
  }),
  coupon([8621, 'studyPlace', '대치 햇살스터디', 'coupon-study'], {
    discountDescription: '2시간 이용 시 1시간 무료',
    description1: '과외 수업으로 오신 분들께 드려요.',
    address: '서울특별시 강남구 대치동',
    areaUrl: page('map/sunshine'),
  }),
  coupon([8622, 'studyPlace', '도곡 모임방 둥지', 'coupon-room'], {
    ...daily,
    discount: 4000,
    description1: '넷이서 쓰는 조용한 방이에요.',
  }),
  coupon([8631, 'academy', '생각자람 수학학원', 'academy-maths', 0, learners], {
    discountDescription: '첫 달 수강료 10% 할인',
    description1: '상담 때 이 쿠폰을 보여주세요.',
    address: '서울특별시 강남구 대치동 햇살빌딩 3층',
  }),
];
