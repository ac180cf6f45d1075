/** Asked before a form about somebody closes, also where nothing was written yet. */
export const leaving = (form: '후기' | '평판') => ({
  title: `${form} 작성 화면을 나갈까요?`,
  description: '작성 중이던 내용은 삭제되며 복구가 불가능합니다.',
});
