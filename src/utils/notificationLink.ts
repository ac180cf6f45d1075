import type { NotificationPayload, ReceivedNotification } from '@/records/notification';
import { settings } from '@/settings';

type Field = keyof NotificationPayload;

interface Target {
  tab: string;
  params?: Field[];
  /** Without these there is nothing to show. */
  required?: Field[];
}

const targets = new Map<string | undefined, Target>([
  [
    'community_board',
    {
      tab: 'CommunityTab',
      params: ['type', 'themeId', 'themeTitle', 'communityId'],
      required: ['type'],
    },
  ],
  [
    'chat_room',
    {
      tab: 'ChatTab',
      params: ['moduleType', 'roomId', 'jobOfferId', 'open'],
      required: ['moduleType', 'roomId'],
    },
  ],
  ['lesson_request', { tab: 'LessonTab', params: ['type', 'requestId'] }],
  ['lesson_tutor', { tab: 'LessonTab' }],
  ['my_lesson_request', { tab: 'LessonTab', params: ['requestId'] }],
  ['my_lesson_tutor', { tab: 'LessonTab', params: ['type', 'detail'] }],
  ['user_auth', { tab: 'MenuTab' }],
  ['consulting', { tab: 'HomeTab' }],
  ['learning_content', { tab: 'HomeTab' }],
]);

/** Escapes what would end a value or be unescaped in it; other text stays readable. */
const escape = (value: unknown) =>
  String(value).replace(/[%&=?#]/g, (character) => encodeURIComponent(character));

/** The link by which a push, a banner or the launch notification reaches its tab. */
export function getNotificationLinkUrl(notification: ReceivedNotification): string | undefined {
  const payload = notification.payload ?? {};
  const target = targets.get(payload.landing);
  if (!target || target.required?.some((field) => !payload[field])) return undefined;
  const params = (target.params ?? [])
    .filter((field) => payload[field])
    .map((field) => `${field}=${escape(payload[field])}`)
    .join('&');
  const identifier = escape(notification.identifier);
  return `${settings.scheme}MainPage/${target.tab}?_notification=${identifier}&landing=${payload.landing}&${params}`;
}
