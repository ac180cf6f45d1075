import type { ChatModuleType } from '@/records/chat';
import { rooms } from '@/state/records';
import { type Id, sameId } from '@/utils/ids';

/** A room as its module knows it: an academy's may have the id of a lesson's. */
export interface RoomName {
  id: Id;
  moduleType?: 'academy';
}

export const roomName = (module: ChatModuleType, id: Id): RoomName =>
  module === 'academy' ? { id, moduleType: module } : { id };

export const moduleOf = ({ moduleType }: RoomName): ChatModuleType => moduleType ?? 'lesson';

export const isOfModule = (module: ChatModuleType) => (room: RoomName) => moduleOf(room) === module;

/** Tells rooms of both modules apart: by it a room's record and its conversation are found. */
export const keyOf = (room: RoomName): Id => rooms.idOf(room as never)!;

export const isSameRoom = (a: RoomName | undefined, b: RoomName | undefined) =>
  !!a && !!b && sameId(keyOf(a), keyOf(b));
