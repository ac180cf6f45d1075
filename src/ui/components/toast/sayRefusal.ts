import type { ServiceResult } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

/** Says why the server has refused. When no answer came, the client has said so itself. */
export function sayRefusal(
  { alertMessage, systemMessage, isUnanswered }: ServiceResult,
  showToast: (message: string) => void = Utility.NormalToast,
) {
  if (!isUnanswered) showToast(alertMessage || systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);
}
