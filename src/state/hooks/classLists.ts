/*
 * Describes the lists that belong to one class as data: a cache name, the shape of its records and
 * a loader that turns differently named answers into `rows`. One hook reads such a list through
 * the query cache, while two plain functions change it in place or have it loaded again. All three
 * build the query key from the name, the member's id and the class id as a string, in that order.
 * They have to stay alike, or a change would not reach what the hook shows.
 */
import type { EscrowSession, EscrowTransaction, SessionReport } from '@/records/escrow';
import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import { LoginUserIDState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { queryClient } from '../queryClient';
import { learnRecords, reports, type Shape, transactions } from '../records';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

interface ClassList<Row> {
  name: string;
  records: Shape;
  /**
   * The rest of the answer comes along with `rows`, since the hook still reads `isSuccess` and
   * `alertMessage` from it.
   */
  load: (
    ids: { userId: Id; classId: Id },
    signal: AbortSignal,
  ) => Promise<ServiceResult<{ rows: Row[] }>>;
}

/**
 * The state goes into the name as well as the request, so each state has a cache entry of its own,
 * such as `make_up_sessions in_scheduled`.
 */
const makeUpSessions = (state: string): ClassList<EscrowSession> => ({
  name: `make_up_sessions ${state}`,
  records: { report: reports },
  async load(ids, signal) {
    const { sessions: rows, ...answer } = await api.getMakeUpSessions({ ...ids, state }, signal);
    return { ...answer, rows };
  },
});

/** What belongs to a class under safe payment, beside its own record. */
export const classLists = {
  reports: {
    name: 'getSessionReportList',
    records: reports,
    async load(ids, signal) {
      const { reports: rows, ...answer } = await api.getSessionReportList(ids, signal);
      return { ...answer, rows };
    },
  } satisfies ClassList<SessionReport>,

  /** Payments and settlements, the latest first. */
  transactions: {
    name: 'escrow_transaction_list',
    records: transactions,
    async load(ids, signal) {
      const { transactions: rows, ...answer } = await api.getClassTransactionList(ids, signal);
      return { ...answer, rows };
    },
  } satisfies ClassList<EscrowTransaction>,

  before_settlement: makeUpSessions('before_settlement'),
  payment_rejected: makeUpSessions('payment_rejected'),
  in_scheduled: makeUpSessions('in_scheduled'),
  /** Requests for make-up lessons that the parent has to pay. */
  wait_payment: {
    name: 'make_up_sessions wait_payment',
    records: transactions,
    async load(ids, signal) {
      const { transactions: rows, ...answer } = await api.getNeedPaymentMakeUpSessions(ids, signal);
      return { ...answer, rows };
    },
  } satisfies ClassList<EscrowTransaction>,
};

interface Options {
  /** False: shows what another screen has loaded. */
  isWanted?: boolean;
  onRefused?: (alertMessage: string) => void;
}

/** One list of one class. */
export function useClassList<Row>(
  { name, records, load }: ClassList<Row>,
  classId: Id | undefined,
  { isWanted = true, onRefused }: Options = {},
) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  // The class id becomes a string, so that 5 and '5' share one entry.
  const { data, missing, refetch } = useSyncQuery<Row[]>(
    [name, userId, String(classId)],
    async ({ signal }) => {
      const answer = await load({ userId: userId!, classId: classId! }, signal);
      // An aborted request stays silent, since the screen may have moved on to another class by
      // then.
      if (answer.alertMessage && !signal.aborted) onRefused?.(answer.alertMessage);
      return answer.isSuccess ? answer.rows : undefined;
    },
    {
      records,
      enabled: isWanted && userId !== undefined && classId !== undefined,
    },
  );
  return { rows: data, missing, reload: refetch };
}

/** To be called once the server has accepted it. A list that was never loaded stays so. */
export function changeClassList<Row>(
  { name, records }: ClassList<Row>,
  classId: Id,
  next: (rows: Row[]) => Row[],
) {
  // The member's id is read from the store, because this runs outside of a component.
  const key = [name, store.get(LoginUserIDState), String(classId)];
  queryClient.setQueryData<Row[]>(key, (held) => {
    // Returning undefined makes `setQueryData` leave the cache as it is. Calling `next` on an
    // empty list instead would pass off a single added row as the whole list.
    if (!held) return held;
    const rows = next(held);
    // The changed rows go to the shared records too, not to this one list alone.
    store.set(learnRecords, records, rows);
    return rows;
  });
}

/** Where only the server knows what follows from a change. */
export const reloadClassList = ({ name }: { name: string }, classId: Id) =>
  queryClient.invalidateQueries({
    queryKey: [name, store.get(LoginUserIDState), String(classId)],
  });
