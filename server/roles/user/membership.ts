import type { MembershipBenefit, NameCardApplyItem, NameCardDetail } from '@/records/membership';
import { sameId } from '@/utils/ids';
import { Refusal, type Operations } from '../../call';
import type { Account } from '../../records/account';
import type { Town } from '../../town';

const benefitsByLevel: Record<number, MembershipBenefit[]> = {
  0: [
    {
      id: 1,
      type: 'couponbook',
      title: '교육/생활지원 쿠폰',
      description: '누구나 받을 수 있어요.',
    },
  ],
  1: [{ id: 2, type: 'cashback', title: '캐시백', description: '성사된 과외마다 돌려드려요.' }],
  2: [
    { id: 3, type: 'event', title: '레어 이벤트 응모', description: '레벨만큼 응모할 수 있어요.' },
  ],
  4: [
    { id: 4, type: 'namecard', title: '선생님 명함', description: '나만의 명함을 만들어드려요.' },
  ],
};

const groups = (keep: (level: number) => boolean) =>
  Object.entries(benefitsByLevel)
    .map(([level, benefits]) => ({ level: Number(level), benefits }))
    .filter(({ level }) => keep(level));

const entriesOf = (town: Town, account: Account) =>
  town.logs.filter((entry) => entry.kind === 'event' && entry.userId === account.id).length;

const nameCard = (town: Town, userId: string | undefined) =>
  town.logs.find((entry) => entry.kind === 'namecard' && sameId(String(entry.userId), userId));

export const membershipOperations: Operations = {
  'GET /api/user/membership': ({ town, query }) => {
    const { id, membership, matchingCount } = town.member(query.text('userId'));
    const pointList = town.offers
      .filter((offer) => offer.tutorId === id)
      .flatMap(({ matchings, requestId }) =>
        matchings.map(({ completedAt, lessonFee = 0 }) => ({
          completedAt,
          nickname: town.members.get(town.requests.get(requestId)?.userId)?.nickname,
          point: Math.round(lessonFee / 10),
        })),
      );
    return { membership: { ...membership, matchingCount, pointList } };
  },
  'GET /api/user/membershipBenefit': ({ town, query }) => {
    const { level } = town.member(query.text('userId')).membership;
    return { list: groups((one) => one <= level), nextBenefits: groups((one) => one > level) };
  },
  'GET /api/user/event': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const applyCount = entriesOf(town, account);
    const { level } = account.membership;
    return { canApply: applyCount < level, membershipLevel: level, isEndEvent: false, applyCount };
  },
  'POST /api/user/event': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    if (entriesOf(town, account) >= account.membership.level) {
      throw new Refusal('응모 기회를 모두 사용했어요.');
    }
    town.log('event', { userId: account.id, eventName: query.text('eventName') });
    return { alertMessage: '응모가 완료되었어요!', applyCount: entriesOf(town, account) };
  },
  'GET /api/user/benefit/namecard': ({ town, query }) => {
    const { id, nickname, phoneNumber, membership } = town.member(query.text('userId'));
    const item: NameCardDetail = {
      canApply: membership.level >= (query.number('level') ?? 4),
      didApply: nameCard(town, id) !== undefined,
      showButton: true,
      card: [
        { id: 1, title: '깔끔한 기본형' },
        { id: 2, title: '따뜻한 손글씨형' },
      ],
      applyItem: { userId: id, nickname, phoneNumber },
    };
    return { item };
  },
  'POST /api/user/benefit/namecard': ({ town, body }) => {
    const item = body<NameCardApplyItem>('item');
    const { id } = town.member(item.userId);
    if (nameCard(town, id)) throw new Refusal('이미 신청하셨어요.');
    town.log('namecard', { ...item, userId: id });
    return { alertMessage: '명함 신청이 완료되었어요.' };
  },
};
