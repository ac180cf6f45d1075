/*
 * Builds the benefit records for three tabs, event, content and cashback, leaving out the id that
 * StoredNews has. The two arguments set the span of the first event alone; the other events count
 * their days from the moment of the call. Shared button fields are spread into an entry, so what
 * an entry writes after the spread wins.
 */
import type { StoredNews } from '../../records/benefit';
import { daysAgo, picture } from '../build';

/**
 * A negative age lies ahead: inDays(21) is daysAgo(-21), the moment 21 days from now.
 */
const inDays = (days: number) => daysAgo(-days);
const toTheLibrary = { buttonType: 'move', isOnButton: true };
/**
 * Spread this before any field that should differ. The summer event sets isOnButton to false after
 * it, so it keeps the link while its button stays off; in the other order the true from here would
 * win.
 */
const toPage = (path: string) => ({
  buttonType: 'link',
  isOnButton: true,
  linkUrl: `https://benefit.example/${path}`,
});

type News = Omit<StoredNews, 'id'>;

/** An event to enter, and others before, during and after their time; what members see and get. */
export const news = (startedAt: string, finishedAt: string): News[] => [
  {
    tab: 'event',
    type: 'event',
    startedAt,
    finishedAt,
    photos: ['event-1', 'event-2', 'event-3'].map(picture),
  },
  {
    tab: 'event',
    title: '학습자료 후기왕 이벤트',
    description: '자료실에 남긴 후기 가운데 가장 도움이 된 다섯 편을 뽑아 캐시를 드려요.',
    startedAt: daysAgo(9),
    finishedAt: inDays(21),
    photo: picture('event-review'),
    buttonName: '후기 쓰러 가기',
    ...toTheLibrary,
  },
  {
    tab: 'event',
    title: '여름방학 수업 인증 이벤트',
    description: '방학 동안의 수업 사진을 올려주세요.',
    minLevel: 2,
    startedAt: inDays(14),
    finishedAt: inDays(45),
    photo: picture('event-summer'),
    ...toPage('summer'),
    isOnButton: false,
  },
  {
    tab: 'event',
    title: '봄맞이 교재 나눔',
    description: '다 쓴 교재를 서로 나누었어요. 함께해주셔서 고맙습니다!',
    startedAt: daysAgo(60),
    finishedAt: daysAgo(30),
    isOnButton: false,
  },
  {
    tab: 'content',
    title: '초등 공부 습관, 엄마가 먼저 쉬는 법',
    description: '하루 10분, 아이가 혼자 책상에 앉기까지의 여섯 주를 함께해요.',
    ...toPage('habit'),
  },
  {
    tab: 'content',
    title: '중학교 첫 시험을 앞둔 학부모님께: 성적표보다 먼저 봐야 할 세 가지',
    description:
      '점수만 보면 놓치는 것들이 있어요. 오답의 종류, 시간을 쓴 순서, 그리고 아이의 표정을 읽는 방법을 알려드려요.',
    minLevel: 2,
    ...toPage('first-exam'),
  },
  {
    tab: 'content',
    title: '주말 수채화 교실',
    description: '다음 달에 열려요.',
    isOnButton: false,
  },
  {
    tab: 'cashback',
    title: '첫 달 과외비 0.5% 페이백',
    description: '성사등록을 마친 뒤 14일이 지나면 등록하신 계좌로 보내드려요.',
    photo: picture('cashback-1'),
    ...toPage('payback'),
  },
  {
    tab: 'cashback',
    title: '학습자료실 유료 캐시',
    description: '과외를 구할 때마다 자료를 살 수 있는 캐시를 드려요.',
    photo: picture('cashback-2'),
    buttonName: '학습자료 보러 가기',
    ...toTheLibrary,
  },
  { tab: 'cashback', title: '친구 추천 캐시백', description: '곧 만나요!', isOnButton: false },
];
