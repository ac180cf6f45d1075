const REPEAT = 3000;

/**
 * Phones and browsers send again by themselves what broke off: the same by the same member at almost
 * the same time is one and the same.
 */
export const isJustMade = ({ createdAt }: { createdAt: string }) =>
  Date.now() - Date.parse(createdAt) < REPEAT;
