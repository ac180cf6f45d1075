/*
 * Sends a fixed table of service notices to three members, dated back by hours. addNotices walks
 * the table by user id, lets lead turn the last tuple item into landing or data, and passes the
 * result to town.notify.
 */
import type { UserNotice } from '@/records/notification';
import type { Town } from '../town';
import { hoursAgo } from './build';

type Told = [hours: number, title: string, ment: string, leads: Leads];
type Leads = string | Record<string, unknown> | undefined;

/**
 * A string becomes landing as it is. An object becomes JSON text, so { landing: 'user_auth' } ends
 * up inside data and leaves the landing field unset. undefined skips JSON.stringify and stays
 * undefined.
 */
const lead = (leads: Leads): Pick<UserNotice, 'landing' | 'data'> =>
  typeof leads === 'string' ? { landing: leads } : { data: leads && JSON.stringify(leads) };

const notices: Record<string, Told[]> = {
  // 민지쌤
  101: [
    [
      1,
      '새 과외 모집공고',
      '강남구에 중3 수학 공고가 새로 올라왔어요.',
      { landing: 'lesson_request' },
    ],
    [
      7,
      '나를 찜한 학생',
      '서준맘님이 선생님을 찜했어요. 먼저 과외를 제안해보세요!',
      { landing: 'lesson_request', type: 'bookmarked' },
    ],
    [
      12,
      '새 후기',
      '새로운 후기가 등록됐어요. 어떤 이야기가 담겼는지 확인하고, 고마운 마음을 답글로 전해보세요. 답글이 있는 소개서는 학부모님들이 더 오래 읽어요.',
      { landing: 'my_lesson_tutor' },
    ],
    [30, '과외 영업인증', '재학증명서를 제출해주세요.', { landing: 'user_auth' }],
    [52, '채팅', '읽지 않은 메시지가 있어요.', 'chat_room_list'],
    [75, '소개서 팁', '다른 선생님들은 소개서를 어떻게 썼을까요?', 'tutor_list'],
    [400, '환영해요', '벨모과외에 오신 것을 환영해요!', undefined],
  ],
  // 고래밥
  201: [
    [2, '추천 선생님', '고래밥님과 잘 맞는 수학 선생님을 찾았어요.', 'tutor_list'],
    [26, '내 공고', '공고를 더 자세히 쓰면 제안을 두 배 더 받아요.', 'my_lesson'],
    [70, '본인 인증', '본인 인증을 마치면 선생님들이 더 믿고 제안해요.', 'manage_auth'],
  ],
  // 서준맘
  301: [
    [
      1,
      '공고 조회수',
      '내 공고를 선생님 30명이 읽었어요.',
      { landing: 'my_lesson_request', requestId: 3011 },
    ],
    [5, '다른 학부모님', '우리 동네 학부모님들은 어떤 선생님을 찾을까요?', 'tutee_list'],
    [28, '안심결제', '수업일지가 도착했어요. 24시간 안에 확인해주세요.', 'matching_check'],
  ],
};

/** What the service has told members, beside what happens between them. */
export function addNotices(town: Town) {
  // Object.entries gives the numeric keys as strings, the form that member ids have.
  for (const [userId, all] of Object.entries(notices)) {
    for (const [hours, title, ment, leads] of all) {
      // More than a day old gives 2, the rest 0: 26 hours gives 2, 12 gives 0, and exactly 24
      // would still give 0.
      const told = hours > 24 ? 2 : 0;
      town.notify(userId, { title, ment, ...lead(leads), createdAt: hoursAgo(hours), told });
    }
  }
}
