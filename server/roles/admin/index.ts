import type { Operations } from '../../call';

export const admin: Operations = {
  // 0 is "no minimum"; a test asks for an outdated build through /control/reply.
  'GET /api/admin/ForceUpdate': () => ({ forceUpdate: { androidVer: 0, iosVer: 0 } }),
};
