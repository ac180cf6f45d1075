/*
 * Lets a student or parent narrow the chat rooms to one of their requests, and then to some of its
 * subjects. The hook owns the choice and derives the predicate `isKept` from it, which the tabs
 * put into the shared room filter. The component shows the choice as two buttons and writes it
 * back through `setChoice` from the bottom sheets.
 */
import { useCallback, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import type { LessonRequest, NamedSubject } from '@/records/request';
import { useMyLessonRequests } from '@/state/hooks/useMyLessonRequests';
import { Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { FilterButton } from '@/ui/components/search/FilterSelector';
import {
  ShowCheckBoxBottomSheet,
  ShowRadioButtonBottomSheet,
} from '@/ui/components/sheets/openers';
import { type Id, sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

/**
 * No request means that all rooms show, and an empty `subjects` means all subjects of the request.
 * The subjects belong to the chosen request, so whoever changes the request has to empty them too.
 */
interface Choice {
  request?: LessonRequest;
  subjects: NamedSubject[];
}

/** Rooms about one of the member's requests, and there about some subjects. */
const keeps = ({ request, subjects }: Choice, { lessonOffer: offer }: ChatRoom): boolean => {
  if (!request) return true;
  // The id on the offer itself goes first; that of the nested request is read only when the former
  // is null or undefined.
  if (!sameId(offer?.requestId ?? offer?.request?.id, request.id)) return false;
  // One shared subject is enough: with 수학 and 영어 chosen, a room about 영어 alone is kept.
  return (
    subjects.length === 0 ||
    !!offer?.subjects?.some(({ id }) => subjects.some((subject) => sameId(subject.id, id)))
  );
};

/** Which rooms of the member's requests show; `initialId` names the request to begin with. */
export function useRequestFilter(initialId?: Id) {
  const { lessonRequests = [] } = useMyLessonRequests(true);
  const [choice, setChoice] = useState<Choice>({ subjects: [] });
  // The initial id that has been applied already. Without it, each render would put the initial
  // request back over what the member has chosen since.
  const [taken, setTaken] = useState<Id>();
  const initial = lessonRequests.find(({ id }) => sameId(id, initialId));
  // The requests may load after the first render, so the initial one is applied once it is found.
  // Both states are set during rendering, and `taken` keeps that from repeating.
  if (initial && !sameId(taken, initialId)) {
    setTaken(initialId);
    setChoice({ request: initial, subjects: [] });
  }
  // The identity changes with the choice alone. The tabs use this function as an effect
  // dependency, so a new one on each render would set the shared filter each time.
  const isKept = useCallback((room: ChatRoom) => keeps(choice, room), [choice]);
  return { requests: lessonRequests, choice, setChoice, isKept };
}

type Props = Pick<ReturnType<typeof useRequestFilter>, 'requests' | 'choice' | 'setChoice'>;

export function RequestFilter({ requests, choice: { request, subjects }, setChoice }: Props) {
  const navigation = useAppNavigation();
  // Without a request there are no subjects to offer, which disables the second button.
  const all = request?.subjects ?? [];

  const chooseRequest = () =>
    ShowRadioButtonBottomSheet(navigation, {
      title: '과외 모집공고',
      items: [
        { code: '', name: '전체' },
        ...requests.map(({ id, title }) => ({ code: String(id), name: title ?? '' })),
      ],
      selectedItemCode: request && String(request.id),
      onItemSelected: ({ code }) =>
        setChoice({ request: requests.find(({ id }) => sameId(id, code)), subjects: [] }),
    });
  const chooseSubjects = () =>
    ShowCheckBoxBottomSheet(navigation, {
      title: '과목',
      type: 'label-checkbox',
      canReset: false,
      items: all.map(({ id, name }) => ({ code: String(id), name })),
      selectedItemCodes: subjects.map(({ id }) => String(id)),
      // Filtering `all` turns the selected codes back into full subject records, in the order the
      // request has them.
      onItemSelected: (items) =>
        setChoice({
          request,
          subjects: all.filter(({ id }) => items.some(({ code }) => sameId(code, id))),
        }),
    });

  return (
    <Row style={styles.row}>
      <FilterButton
        name={request?.title || '모집공고 선택'}
        selected={!!request}
        style={styles.request}
        disabled={requests.length === 0}
        onPress={chooseRequest}
      />
      <FilterButton
        name={Parser.convertSubjectToString(subjects, { size: 1, defaultValue: '과목 전체' })}
        selected={subjects.length > 0}
        style={styles.subjects}
        disabled={all.length === 0}
        onPress={chooseSubjects}
      />
    </Row>
  );
}

const styles = {
  row: Style({ px: 12, py: 8 }),
  request: { flex: 3 },
  subjects: { flex: 2 },
};
