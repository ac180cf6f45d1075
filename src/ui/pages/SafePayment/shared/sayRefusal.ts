import type { ServiceResult } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

/** Says why the server has refused. When no answer came, the client has said so itself. */
export function sayRefusal(
  { alertMessage, systemMessage, isUnanswered }: ServiceResult,
  showToast: (message: string) => void = NormalToast,
) {
  if (!isUnanswered) showToast(alertMessage || systemMessage || API_CALL_NOT_SUCCESS_MESSAGE);
}
