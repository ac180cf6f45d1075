import type { Id } from './id';

/** "chat" stands for the alarms of chats on both ways. */
export type AlarmType =
  | 'chat'
  | 'push_chat'
  | 'push_notice'
  | 'push_information'
  | 'push_academy'
  | 'push_community'
  | 'push_marketing'
  | 'kakao_chat'
  | 'kakao_information'
  | 'kakao_service'
  | 'kakao_academy_chat'
  | 'kakao_learning_content'
  | 'kakao_academy';

/** One alarm switch of the member. */
export interface AlarmSetting {
  alarmType: AlarmType;
  isOff?: boolean;
  /** When it was last turned on or off. */
  createdAt?: string;
}

/** Whether the web site shows the member's introduction, or request for lessons. */
export interface WebProfile {
  /** That of the member. */
  id: Id;
  isClose?: boolean;
}
