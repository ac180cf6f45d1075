import type { LessonRequest } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import { Parser } from '@/utils/Parser';

export interface RequestRow extends SelectorItem {
  name: string;
  subjects: string;
  /** Short facts that tell the requests apart. */
  marks: string[];
  request: LessonRequest;
}

interface Options {
  /** Requests about which the two talk already can't be chosen. */
  isForOffer: boolean;
  showsConsulting: boolean;
  /** The member has asked for safe payment before. */
  hasEscrowRequest?: boolean;
}

const payments = { direct: '선생님에게 직접결제', escrow: '벨모과외로 안심결제' };

function marksOf(request: LessonRequest, { showsConsulting, hasEscrowRequest }: Options) {
  const { offer, paymentMethod, lessonGrade, gender } = request;
  return [
    offer && showsConsulting && '상담중',
    hasEscrowRequest && paymentMethod && payments[paymentMethod],
    offer?.matching?.review && '후기 작성완료',
    lessonGrade?.name,
    gender && (gender === 'M' ? '남' : '여'),
  ].flatMap((mark) => mark || []);
}

/** The member's requests to choose from; without those whose safe payment the tutor turned down. */
export const requestRows = (requests: readonly LessonRequest[], options: Options): RequestRow[] =>
  requests
    .filter(({ offer }) => offer?.isEscrowAgreed !== false)
    .map((request) => {
      const { offer, title, subjects } = request;
      const class_ = offer?.matching?.class_;
      return {
        code: request.id,
        name: class_?.title || title || '과외 모집공고',
        subjects: Parser.convertSubjectToString(class_ ? offer.matching?.subjects : subjects, {
          size: 3,
        }),
        marks: marksOf(request, options),
        disabled: options.isForOffer && !!offer,
        request,
      };
    });
