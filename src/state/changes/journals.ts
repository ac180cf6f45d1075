import type { EscrowSession, SessionReport } from '@/records/escrow';
import { type Id, sameId } from '@/utils/ids';

import { EscrowSettlementAmountState } from '../atoms/escrow';
import { changeClassList, classLists, reloadClassList } from '../hooks/classLists';
import { reloadClass } from '../hooks/useEscrowClass';
import { classes, reports } from '../records';
import { store } from '../store';
import { dropCall } from './calls';

/*
 * What happened to class journals, to be told once the server has accepted it. Lists, pages and
 * cards follow.
 */

const without = (id: Id | undefined) => (rows: SessionReport[]) =>
  rows.filter((one) => !sameId(one.id, id));

interface Written {
  classId: Id;
  isTrial: boolean;
  isMakeUp: boolean;
}

/** The answer tells of the lesson less than the lists do. */
function withSession(report: SessionReport, { isTrial, isMakeUp }: Written): SessionReport {
  const { session = {} } = report;
  const plan = { ...session.plan };
  if (isTrial) Object.assign(plan, { lessonType: 'demo_class', seq: 0 });
  else if (!isMakeUp) plan.seq = session.class_?.plan?.seq ?? plan.seq;
  const type = isMakeUp ? 'make_up_session' : (session.type ?? 'normal_session');
  return { ...report, state: 'created', session: { ...session, plan, type } };
}

/** The tutor has written a journal: its lesson counts, and its fee is on the way. */
export function journalSent(sent: SessionReport, written: Written) {
  const journal = withSession(sent, written);
  const { classId } = written;
  const { id, sessionId, lessonDate, state, session } = journal;
  changeClassList(classLists.reports, classId, (rows) => [journal, ...without(id)(rows)]);
  changeClassList(classLists.before_settlement, classId, (rows) =>
    rows.filter((one) => !sameId(one.id, sessionId)),
  );
  classes.change(classId, ({ plan }) => {
    if (!plan) return {};
    const { sessions = [], transactions = [] } = plan;
    const isOwn = (one: EscrowSession) => sameId(one.id, sessionId);
    const lesson: EscrowSession = {
      ...(sessions.find(isOwn) ?? { id: sessionId, seq: session?.seq, type: session?.type }),
      report: { id, lessonDate, state },
    };
    return {
      plan: {
        ...plan,
        sessions: [...sessions.filter((one) => !isOwn(one)), lesson],
        transactions: [...transactions, { type: 'settlement', session: lesson }],
      },
    };
  });
  // Whoever shows it asks anew.
  store.set(EscrowSettlementAmountState, undefined);
}

const dropReminder = () => dropCall({ name: 'lesson_class_session_report_not_confirmed' });

/** The fee of the lesson is on its way: only the server knows how the sums stand. */
export function journalConfirmed({ id, classId }: SessionReport) {
  dropReminder();
  reports.change(id, { state: 'confirmed' });
  void reloadClass(classId);
  if (classId !== undefined) void reloadClassList(classLists.transactions, classId);
}

/** The parent says that the lesson did not take place. */
export function journalRefused({ id, classId }: SessionReport) {
  dropReminder();
  reports.change(id, { state: 'canceled' });
  if (classId !== undefined) changeClassList(classLists.reports, classId, without(id));
}

/** The lesson waits for a journal again, and with it its month. */
export function journalDeleted({ id }: SessionReport, classId: Id, sessionId: Id) {
  changeClassList(classLists.reports, classId, without(id));
  classes.change(classId, ({ plan }) => ({
    plan: plan && {
      ...plan,
      sessions: plan.sessions?.map((one) =>
        sameId(one.id, sessionId) ? { ...one, report: undefined } : one,
      ),
    },
  }));
  void reloadClass(classId);
  void reloadClassList(classLists.before_settlement, classId);
}
