import type { Operations } from '../../call';

export const chat: Operations = {
  'GET /api/chat/room/messageCount': () => ({ lesson: [], academy: [] }),
};
