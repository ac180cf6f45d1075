import type { Page } from '@playwright/test';

export interface Step {
  name: string;
  /** What is pressed, by what it says. */
  press: string | RegExp;
  role?: Parameters<Page['getByRole']>[0];
  /** Flicks first, until a list stands as far from its top. */
  scroll?: number;
  /** Writes first into the last field. */
  write?: string;
}

interface Walk {
  /** Phone number of who walks. */
  member: string;
  steps: Step[];
}

const tab = (press: string | RegExp): Step => ({
  name: `tab ${press instanceof RegExp ? press.source.slice(1) : press}`,
  press,
  role: 'tab',
});
const open = (name: string, press: string | RegExp, more?: Partial<Step>): Step => ({
  name,
  press,
  ...more,
});
const back = (from: string): Step => ({ name: `back from ${from}`, press: '뒤로가기' });

/** Looks for a tutor behind hundreds of others, reads the boards, files and places. */
const parent: Step[] = [
  tab('과외찾기'),
  open('a tutor, 800 rows on', /^선생님\d/, { scroll: 85_000 }),
  open('a wish', '찜'),
  open('tab of a tutor', '후기/평판', { role: 'tab' }),
  back('a tutor'),
  open('a filter', '성별'),
  open('a choice', '여자', { role: 'radio' }),
  tab('커뮤니티'),
  open('a board', /^선생님들에게/),
  open('a post, 800 rows on', /^조회/, { scroll: 150_000 }),
  open('a like', '좋아요'),
  back('a post'),
  back('a board'),
  tab('전체 메뉴'),
  open('the library', '학습자료 찾기'),
  open('a file', /^1 /),
  back('a file'),
  back('the library'),
  open('settings', '설정'),
  open('alarms', '알림 설정'),
  back('alarms'),
  back('settings'),
];

/** Answers in a talk of ten thousand messages, and looks for work. */
const tutor: Step[] = [
  tab(/^채팅/),
  open('a talk of 10,000', /^서준맘/),
  open('own message', '전송', { write: '내일 뵐게요!' }),
  open('more to send', '추가 메뉴'),
  open('a class', '이 학생과의 수업'),
  back('a class'),
  back('a talk'),
  tab('홈'),
  open('jobs', /^학원강사/),
  open('a job, 800 rows on', /^서울/, { scroll: 85_000 }),
  back('a job'),
  open('tab of jobs', '지원 완료', { role: 'tab' }),
  back('jobs'),
];

export const walks: Walk[] = [
  { member: '01000000301', steps: parent },
  { member: '01000000101', steps: tutor },
];
