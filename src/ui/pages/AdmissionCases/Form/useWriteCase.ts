/*
 * Sends an admission case and works out whether it was stored. The number of cases is read from
 * the server before sending and kept in a ref; if the outcome must be looked up, a higher number
 * shows that the case got through. Each reading also updates the shared count that the write
 * button uses. After a success the lists that may show the case are loaded anew.
 */
import { useSetAtom } from 'jotai';
import { useRef } from 'react';

import { PassCaseApiService } from '@/services/PassCaseApiService';
import { loadAnew } from '@/state/queryClient';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { MOST_CASES, PassCaseCountState, TOO_MANY } from '../caseCount';
import type { PassCaseForm } from './passCaseForm';

/**
 * Names of the cached lists to refresh; the last is specific to the department written for.
 */
const listsOf = ({ department }: PassCaseForm) => [
  'PassCaseByUniv',
  'PassCaseByDept',
  'PassCaseByBookmark',
  `deptId-${department?.id}`,
];

/**
 * Stores a case once and gives true, also when the answer was lost: the server then counts one more
 * than before.
 */
export function useWriteCase(showToast: ShowToast) {
  const { user } = useLoginUser();
  const userId = user?.id ?? '';
  const setCount = useSetAtom(PassCaseCountState);
  // A ref, so that find reads the number noted by send even if a render came between.
  const before = useRef(0);

  const count = async () => {
    const query = { userId, type: 'BOOKMARK' as const, page: 1 };
    const { isSuccess, myPasscaseCount } = await PassCaseApiService.GetPassListbyId(query);
    if (!isSuccess) return undefined;
    setCount(myPasscaseCount);
    return myPasscaseCount ?? 0;
  };

  const write = useSentOnce<PassCaseForm, true>({
    async send(form) {
      const written = await count();
      // The count that opened the form may be old.
      if (written === undefined) return { isSuccess: false };
      // Must be set before the case is written, or the comparison in find would have nothing to go
      // by.
      before.current = written;
      if (written >= MOST_CASES) return { isSuccess: false, systemMessage: TOO_MANY };
      const { department, grade, passType, passCategory } = form;
      const answer = await PassCaseApiService.writePassCase(
        userId,
        Number(department?.id),
        Number(grade?.id),
        form.highschoolType,
        form.score,
        form.passResult,
        Number(passType?.id),
        Number(passCategory?.id),
        form.spec,
      );
      return { ...answer, stored: true };
    },
    async find() {
      const written = await count();
      // With 3 before, a count of 4 gives true and a count of 3 gives null. undefined means that
      // the count itself couldn't be read.
      return written === undefined ? undefined : written > before.current || null;
    },
    findsNewOnly: true,
    onFailed: (answer) => sayRefusal(answer, showToast),
  });

  return async (form: PassCaseForm) => {
    if (!userId || !(await write(form))) return false;
    // Not awaited: the case is stored already, and the form needn't wait for the lists.
    for (const list of listsOf(form)) void loadAnew(list);
    return true;
  };
}
