import type {
  AcademyAd,
  AcademyBanner,
  AcademyChatMessage,
  AcademyChatRoom,
} from '@/records/academy';
import type { ChatMember, ChatMessageBody, ChatRoom } from '@/records/chat';

import { Trim } from './texts';

/** Tutors have a user id; whoever has none is the academy. */
const sender = ({ user_id, academy_id }: Pick<AcademyChatMessage, 'user_id' | 'academy_id'>) => ({
  id: user_id || academy_id || '',
  userRole: user_id ? ('tutor' as const) : ('academy' as const),
});

/** The academy server marks its Korean times as UTC. */
const inKorea = (sentAt: string | undefined) => sentAt?.replace(/z$/i, '+09:00');

export function convertAcademyChatRoom(room: AcademyChatRoom): ChatRoom {
  const messages = room.unread_messages?.length ? room.unread_messages : room.messages;
  return {
    id: room.id,
    moduleType: 'academy',
    members: (room.members ?? []).map((member): ChatMember => {
      const { id, userRole } = sender(member);
      return {
        user: {
          id,
          userRole,
          nickname: member.name,
          primaryProfileImage: { fileUrl: member.profile_url },
        },
        userId: id,
        userRole,
        lastReadMessageId: member.last_read_message_id,
        description: member.description,
      };
    }),
    messages: (messages ?? []).map((message) => ({
      id: message.id,
      userId: sender(message).id,
      message: message.message,
      sentAt: inKorea(message.send_at),
    })),
    isAlarm: room.isAlarmed,
    isBookmarked: room.isBookmarked,
  };
}

function readJobOffer(button: string): ChatMessageBody['body'] {
  const [name, value] = /link='([^']*)'/.exec(button)?.[1].split('=') ?? [];
  return value === undefined ? {} : { jobOffer: { [name]: value } };
}

/** Takes apart the markup that academies' messages carry; a plain text has no `data`. */
export function convertAcademyChatMessage(text: string): {
  message: string;
  data?: ChatMessageBody;
} {
  // Neither looks beyond the next of its kind: a text of nothing but such marks would take minutes.
  const headers = /<header(?:(?!<header).)*?<\/header>/g;
  const buttons = /<button(?:(?!<button).)*?<\/button>/g;
  const withoutHeaders = text.replace(headers, '');
  const button = withoutHeaders.match(buttons)?.[0];
  if (withoutHeaders === text && !button) return { message: text };
  return {
    message: Trim(withoutHeaders.replace(buttons, '')),
    data: { ver: 0, body: button ? readJobOffer(button) : {} },
  };
}

export const convertChatBannerToJobOffer = <Academy extends { id?: string | number }>(
  banners: readonly AcademyBanner<Academy>[],
): AcademyAd<Academy>[] =>
  banners.map(({ academy, isVelmoAd, velmoAdBanner }) => ({
    job_offer_id: velmoAdBanner ? velmoAdBanner.id : academy?.id,
    academy,
    isVelmoAd,
    velmoAdBanner,
  }));
