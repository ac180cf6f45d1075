/**
 * Texts for calls that fail. The first three differ only in their ending, which tells the cases
 * apart.
 */
export const API_CALL_NOT_SUCCESS_MESSAGE =
  '잠시 후 다시 시도 부탁드립니다.\n문제가 오래 지속되는 경우 고객센터로 문의해 주세요 :)';

export const API_CALL_TIMEOUT_MESSAGE =
  '잠시 후 다시 시도 부탁드립니다.\n문제가 오래 지속되는 경우 고객센터로 문의해 주세요.';

export const API_CALL_INVALID_DATA_MESSAGE =
  '잠시 후 다시 시도 부탁드립니다.\n문제가 오래 지속되는 경우 고객센터로 문의해 주세요!';

export const API_CALL_TOO_LARGE_MESSAGE =
  '사진의 용량이 너무 커서 보낼 수 없어요.\n사진 수를 줄여서 다시 시도해주세요.';
