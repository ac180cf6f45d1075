import type { Picture } from '@/records/user';
import type { AuthenticationItem, AuthenticationState } from '@/records/verification';

const PORTAL = '학교포털의 학적정보 캡쳐본';
const STUDENT_CARD = '학생증 또는 모바일 학생증';
const GRADUATING = '졸업예정자: 수료증명서, 졸업예정증명서로 가능';

/** By how the tutor stands at the university: which papers prove it. One is enough. */
export const ACADEMIC_AUTH_DOCUMENT_TEXT: Record<string, string[]> = {
  attending: [STUDENT_CARD, '재학증명서 (발급 6개월이내)', PORTAL, GRADUATING],
  rest: [
    STUDENT_CARD,
    '휴학증명서 (발급 6개월이내)',
    '휴학사실이 표기된 재적증명서 (발급 6개월이내)',
    PORTAL,
    GRADUATING,
  ],
  graduate: [
    '졸업증명서 (발급기한 무관)',
    '해외대학교 : 졸업증명서 발급이 어려우실 경우 졸업사실이 확인되는 성적증명서로 대체 가능',
  ],
  drop: ['제적증명서 (발급 6개월이내)', '제적/중퇴 사실이 표기된 재적증명서 (발급 6개월이내)'],
  certi: ['수료증명서 (발급 6개월이내)', '졸업예정증명서 (발급 6개월이내)'],
  scheduled: ['최종합격증명서', '최종합격사실이 확인되는 합격자 조회화면'],
};

export const photosOnFile = ({ authPhotos, photo }: Partial<AuthenticationItem>): Picture[] => {
  if (authPhotos?.length) return authPhotos;
  return photo ? [{ fileUrl: photo }] : [];
};

/** Papers under review may also become fewer; any others need a new one. */
export function maySubmit(
  photos: readonly Picture[],
  onFile: readonly Picture[],
  prevState: AuthenticationState | undefined,
): boolean {
  const isIn = (list: readonly Picture[]) => (photo: Picture) =>
    list.some(({ fileUrl }) => fileUrl === photo.fileUrl);
  if (!photos.length) return false;
  if (!photos.every(isIn(onFile))) return true;
  return prevState === 'waiting' && !onFile.every(isIn(photos));
}

/** Whether what was sent is on file though its answer got lost: new pictures have new addresses there. */
export function haveArrived(
  sent: readonly Picture[],
  before: readonly Picture[],
  now: readonly Picture[],
): boolean {
  const added = (list: readonly Picture[]) =>
    list.filter(({ fileUrl }) => !before.some((one) => one.fileUrl === fileUrl)).length;
  return now.length === sent.length && added(now) === added(sent);
}
