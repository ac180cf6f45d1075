import type { ServiceResult } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

/** Says why a write has failed, unless the client has said so itself. */
export function sayRefusal(
  { alertMessage, systemMessage, isUnanswered, untold }: ServiceResult,
  showToast: (message: string) => void = Utility.NormalToast,
) {
  const reason = alertMessage || systemMessage || API_CALL_NOT_SUCCESS_MESSAGE;
  const text = isUnanswered ? untold : reason;
  if (text) showToast(text);
}
