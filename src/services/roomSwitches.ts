import type { Id } from '@/utils/ids';

export interface RoomOfUser {
  userId: Id;
  roomId: Id;
}

type Switch = 'bookmark' | 'alarm';

/** What a member turns on and off in a chat room; both chat servers keep it alike. */
export function roomSwitches<Answer>(
  save: (type: Switch, query: RoomOfUser & { state: boolean }) => Promise<Answer>,
) {
  const _SaveToggleSwitch = ({
    type,
    userId,
    roomId,
    state,
  }: RoomOfUser & { state: boolean; type: Switch }) => save(type, { userId, roomId, state });

  return {
    _SaveToggleSwitch,
    SaveBookmark: ({ isBookmarked, ...room }: RoomOfUser & { isBookmarked: boolean }) =>
      _SaveToggleSwitch({ ...room, state: isBookmarked, type: 'bookmark' }),
    SaveAlarm: ({ isAlarm, ...room }: RoomOfUser & { isAlarm: boolean }) =>
      _SaveToggleSwitch({ ...room, state: isAlarm, type: 'alarm' }),
  };
}
