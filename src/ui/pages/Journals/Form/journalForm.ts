import type { SessionReport } from '@/records/escrow';
import type { Picture } from '@/records/user';
import { isMakeUp } from '@/rules/class';
import { formatWith } from '@/utils/date';
import { type Id, sameId } from '@/utils/ids';
import { firstFailure } from '@/utils/validation';

import { OTHER_CONTENT, sessionContentTypes } from '../journalTexts';

/** Ahead of UTC, all year. */
const KOREA = 9 * 60 * 60 * 1000;

export interface JournalForm {
  /** Codes, in the order of the presses. */
  contents: readonly string[];
  etcContent?: string;
  homeworkGrade?: string;
  comment?: string;
  images: Picture[];
}

export const emptyForm: JournalForm = { contents: [], images: [] };

export const hasOther = ({ contents }: JournalForm) => contents.includes(OTHER_CONTENT);

/** Something would be lost with the form. */
export const isWorthKeeping = (form: JournalForm) =>
  !!(
    form.contents.length ||
    form.images.length ||
    form.homeworkGrade ||
    form.etcContent?.trim() ||
    form.comment?.trim()
  );

/** The journal as the server takes it. */
export function writtenJournal(
  { contents, images, ...texts }: JournalForm,
  { lessonDate, number }: { lessonDate: string; number: number },
): SessionReport {
  const codes = sessionContentTypes.map(({ code }) => code).filter((one) => contents.includes(one));
  return {
    ...texts,
    lessonDate,
    session: { seq: number },
    content: codes.length ? JSON.stringify(codes) : undefined,
    images: images.length ? images : undefined,
  };
}

/** Today, here or in Korea: a tutor far to the west has taught on a day that begins later there. */
export const latestLessonDay = (now = new Date()) =>
  [formatWith(now, 'YYYY-MM-DD'), new Date(now.getTime() + KOREA).toISOString().slice(0, 10)]
    .toSorted()
    .at(-1)!;

/** What still keeps the journal from being sent. */
export function checkJournal(form: JournalForm, journal: SessionReport, latestDay: string) {
  const required = ValidateWriteSessionReport(journal);
  if (!required.isSuccess) return required;
  return firstFailure(
    [
      !hasOther(form) || form.etcContent?.trim(),
      '어떤 수업을 진행하셨는지 기타항목에 내용을 입력해주세요.',
    ],
    [journal.lessonDate && journal.lessonDate <= latestDay, '정확한 수업일을 입력해주세요.'],
  );
}

export interface Lost {
  journal: SessionReport;
  /** The make-up lesson that it was for. */
  sessionId?: Id;
  /** The journals there were before. */
  known: readonly SessionReport[];
}

/**
 * The journal that has arrived although its answer was lost. Another phone of the tutor may have
 * written one meanwhile.
 */
export const findLostJournal = (
  reports: readonly SessionReport[],
  { journal, sessionId, known }: Lost,
): SessionReport | undefined =>
  reports.find(({ id, session, lessonDate, homeworkGrade, ...one }) => {
    const isOfLesson =
      sessionId === undefined
        ? !isMakeUp(session) && session?.seq === journal.session?.seq
        : sameId(one.sessionId, sessionId);
    return (
      isOfLesson &&
      !known.some((before) => sameId(before.id, id)) &&
      lessonDate === journal.lessonDate &&
      homeworkGrade === journal.homeworkGrade
    );
  });

export const ValidateWriteSessionReport = ({
  homeworkGrade,
  content,
}: Pick<SessionReport, 'homeworkGrade' | 'content'>) =>
  firstFailure([homeworkGrade && content, '필수항목을 모두 선택해주세요.']);
