/**
 * Heading above a corrected request, broken by hand into three lines.
 */
export const CORRECT_AND_ASK =
  '학부모님과 협의된 내용으로\n수업정보를 수정하고\n다시 수업료 결제를 요청해주세요';
