import type { ServiceResult } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

/**
 * Says why a write has failed. Every caller ends a failure with it, whatever the service's row says:
 * what the client has told by itself is not said again. Gives false, for a save that ends with it.
 */
export function sayRefusal(
  { isSuccess, alertMessage, systemMessage, isUnanswered, untold, isTold }: ServiceResult,
  showToast: (message: string) => void = Utility.NormalToast,
) {
  // A success that lacks what it should bring gives no reason.
  const reason = (!isSuccess && systemMessage) || API_CALL_NOT_SUCCESS_MESSAGE;
  const text = isUnanswered ? untold : alertMessage || (isTold ? undefined : reason);
  if (text) showToast(text);
  return false;
}
