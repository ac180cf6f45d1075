/*
 * Holds the fixed tables behind the community boards: topics keyed by board type, and salons with
 * the cities they belong to. activityOperations reads both, answering with an empty list for a
 * type that has no topics and turning each salon's cities into a yes or no for the member who
 * asks.
 */
import type { CommunityCategory, CommunitySalonTheme } from '@/records/community';

/** What posts are about, on the boards that sort them. */
export const topics: Record<string, CommunityCategory[]> = {
  tutor: [
    { id: 1, name: '수업노하우' },
    { id: 2, name: '학부모상담' },
    { id: 3, name: '교재·자료' },
    { id: 4, name: '시범과외' },
    { id: 5, name: '과외비' },
    { id: 6, name: '학생고민' },
    { id: 7, name: '온라인과외' },
    { id: 8, name: '자유수다' },
  ],
  mentoring: [
    {
      id: 21,
      name: '공부법',
      placeholder:
        '지금 어떻게 공부하고 있는지, 어디에서 막히는지 적어주세요.\r\n하루 공부 시간과 목표를 함께 알려주면 더 자세한 답을 들을 수 있어요!',
    },
    {
      id: 22,
      name: '문제질문',
      placeholder:
        '모르는 문제의 사진을 올리고, 어디까지 풀어봤는지 알려주세요.\r\n\r\n풀이 과정을 같이 올리면 선생님이 막힌 곳을 바로 찾아줄 수 있어요.',
    },
    {
      id: 23,
      name: '진로·진학',
      placeholder: '관심 있는 학과나 직업이 있나요? 선배 선생님들에게 물어보세요.',
    },
    {
      id: 24,
      name: '학교생활',
      placeholder: '친구, 동아리, 수행평가… 학교에서 있었던 일을 편하게 이야기해요.',
    },
    {
      id: 25,
      name: '마음고민',
      placeholder: '혼자 끙끙대지 말고 털어놓아 보세요.\r\n이름과 학교는 적지 않아도 괜찮아요.',
    },
  ],
};

/**
 * isMy is taken out because it depends on who asks, so it cannot stand in a shared table.
 */
interface Salon extends Omit<CommunitySalonTheme, 'isMy'> {
  id: number;
  count: number;
  /** Whose parents meet there. */
  cityIds: number[];
}

/**
 * No city stands in two salons, so a member matches one at most. Where isPopular is left out, the
 * theme list answers false.
 */
export const salons: Salon[] = [
  { id: 1, title: '강남·서초 살롱', isPopular: true, count: 12_480, cityIds: [1, 15] },
  { id: 2, title: '송파·강동 살롱', isPopular: true, count: 9312, cityIds: [2, 18] },
  { id: 3, title: '마포·서대문 살롱', count: 4105, cityIds: [13, 14] },
  { id: 4, title: '노원·도봉 살롱', count: 3877, cityIds: [9, 10] },
  { id: 5, title: '분당·판교 살롱', isPopular: true, count: 8760, cityIds: [90] },
  { id: 6, title: '수원·용인 살롱', count: 2954, cityIds: [93, 94, 95, 96, 108, 109, 110] },
  { id: 7, title: '부산 해운대 살롱', count: 1234, cityIds: [41] },
  { id: 8, title: '제주 살롱', count: 87, cityIds: [252, 253] },
];
