/*
 * Holds the texts and order of the alarm rows for push and for KakaoTalk messages. pushRows gives
 * a tutor six rows and others four, and talkRows does the same with its own codes. Texts that both
 * channels share are constants spread into rows with different codes.
 */
import type { AlarmSetting, AlarmType } from '@/records/alarm';
import { Parser } from '@/utils/Parser';

interface AlarmRow {
  /**
   * Links a row to its stored setting: the page looks up the alarm by it and passes it on when the
   * switch is pressed, so it must be unique within a list.
   */
  code: AlarmType;
  name: string;
  description: string;
}

/**
 * Has no code of its own; the push and the KakaoTalk lists each add theirs.
 */
const chat = { name: '채팅 알림', description: '새 메시지, 찜' };
const lessons = {
  name: '벨모과외 맞춤 과외정보 수신',
  description: '맞춤 과외 모집공고 및 내 지역 새 공고 안내',
};
const jobs = { name: '학원 채용 공고', description: '맞춤 채용 공고, 신규 채용공고' };

/**
 * Only the tutor flag changes the list: it adds the lesson and academy rows and swaps the end of
 * the notice text. The marketing description is empty because the page fills it from
 * marketingText.
 */
export const pushRows = (isTutor: boolean): AlarmRow[] => [
  { code: 'push_chat', ...chat },
  {
    code: 'push_notice',
    name: '서비스 알림',
    description: `운영자 공지사항, 결제 및 충전 안내, ${isTutor ? '완전인증 결과 안내' : '매칭 안내'}`,
  },
  ...(isTutor
    ? ([
        { code: 'push_information', ...lessons },
        { code: 'push_academy', ...jobs },
      ] as const)
    : []),
  {
    code: 'push_community',
    name: '벨모과외 커뮤니티',
    description: '활동알림, 추천 소식 알림',
  },
  { code: 'push_marketing', name: '마케팅 정보 알림', description: '' },
];

const service: AlarmRow = {
  code: 'kakao_service',
  name: '서비스 알림',
  description: '결제 및 충전 안내, 완전인증 심사결과 안내',
};
const contents: AlarmRow = {
  code: 'kakao_learning_content',
  name: '학습자료 알림',
  description: '신규자료 등록, 추천 자료',
};

/** By one code tutors hear of lessons, and the others of how the service is used. */
export const talkRows = (isTutor: boolean): AlarmRow[] =>
  isTutor
    ? [
        { code: 'kakao_chat', ...chat },
        service,
        { code: 'kakao_information', ...lessons },
        {
          code: 'kakao_academy_chat',
          name: '학원 강사 채용 제안 알림',
          description: '강사 채용 제안 메세지 도착 안내',
        },
        contents,
        { code: 'kakao_academy', ...jobs },
      ]
    : [
        { code: 'kakao_chat', ...chat },
        {
          code: 'kakao_information',
          name: '운영자 이용안내 알림',
          description: '벨모과외 서비스 이용 및 기능 안내 알림',
        },
        service,
        contents,
      ];

/** The member's word on marketing, with the day on which it was given. */
export function marketingText({ isOff, createdAt }: Partial<AlarmSetting> = {}): string {
  const date = createdAt ? Parser.convertDateTimeToDateFormat(createdAt, 'YYYY-MM-DD') : '';
  return `각종 혜택 및 이벤트 안내 수신 ${isOff ? '거부' : '동의'} ${date}`;
}
