/** Why a lesson did not take place. */
export const reasons = [
  { code: 'change', name: '수업 일정이 변경되었어요' },
  { code: 'noShow', name: '선생님이 수업을 오지 않았어요' },
  { code: 'etc', name: '기타' },
] as const;

/** Own words say more than the reason chosen beside them. */
export const reasonText = (text: string, code: string | undefined) =>
  text.trim() ? text : (reasons.find((reason) => reason.code === code)?.name ?? '');
