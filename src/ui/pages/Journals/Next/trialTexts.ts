/** The question after a trial, and its answers, for each side. */
export const trialTexts = (nickname: string, isParent: boolean) =>
  isParent
    ? {
        question: `${nickname} 선생님과\n계속 수업을 진행하시나요?`,
        hint: '계속 수업을 진행하신다면\n선생님과의 수업 정보를 입력해주세요!',
        finish: '시범수업까지만 진행하기로 했어요',
        consider: '아직 고민중이에요',
        goOn: '정식으로 수업하기로 했어요',
      }
    : {
        question: `${nickname}님과의 시범과외 수업이\n정규수업으로 성사되었나요?`,
        hint: '정규수업이 성사되었다면\n학부모님에게 수업료 결제를 요청해보세요!',
        finish: '과외가 성사되지 않았어요',
        consider: '아직 상담중이에요',
        goOn: '정규수업으로 이어졌어요!',
      };
