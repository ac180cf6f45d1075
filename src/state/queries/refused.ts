import type { ServiceResult } from '@/services/serverApi';

/** Why the server gives nothing: to load again would change nothing. */
export class Refusal extends Error {}

/** For what a load ends with when it has failed: a page then says why the server has refused it. */
export function refused({ systemMessage, isUnanswered }: ServiceResult): undefined {
  if (systemMessage && !isUnanswered) throw new Refusal(systemMessage);
}
