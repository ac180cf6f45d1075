interface Wording {
  /** The role on the other side of the market. */
  other: string;
  current: string;
  purpose: string;
  /** What the member promises to use the new account for. */
  promise: string;
}

const forTutor: Wording = {
  other: '학생/학부모',
  current: '선생님',
  purpose: '학생/학부모로서 본인 또는 자녀의 과외 선생님을 구하는 목적',
  promise: '과외 선생님 구인',
};
const forTuteeParents: Wording = {
  other: '선생님',
  current: '학생/학부모',
  purpose: '과외 선생님으로서 수업을 진행할 과외 학생을 구하는 목적',
  promise: '과외 학생 모집',
};

export const wordingFor = (isTutor: boolean) => (isTutor ? forTutor : forTuteeParents);

export const headingOf = ({ other }: Wording, isNew: boolean) =>
  isNew
    ? `${other} 계정을 만들기 전에\n아래 내용을 꼭 확인해주세요`
    : `${other} 계정으로 전환 전,\n아래 내용을 꼭 확인해주세요`;
