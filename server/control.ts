/*
 * Lets tests steer the running servers and look into them through the routes under /control. A
 * reset builds a new town and clears the log, the planned replies and the script update, while
 * open event streams and the town listener stay. The request log is filled through record and
 * planned replies are handed out through take; both are called from outside, while answer serves
 * the control routes themselves. Most handlers change the current town directly, so their effect
 * shows in the next answer of any role.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Id } from '@/utils/ids';
import { moveCash } from './cash';
import { arriveDeposit } from './deals';
import { HttpError, readBody, sendJson, type Query } from './http';
import { createRouter, matchPath, type Routes } from './router';
import { completePayment } from './safePayment';
import { scenarios, type ScenarioName } from './scenarios';
import { Table } from './table';
import { Town, type TownEvent } from './town';
import { univAuthStatus } from './views/account';

export interface SeenRequest {
  /**
   * Counts from 1 since the last reset. It stays with its request when older ones are dropped, so
   * it is not a position in the list.
   */
  n: number;
  role: string;
  method: string;
  path: string;
  query: Record<string, unknown>;
  body: unknown;
  headers: Record<string, unknown>;
}

/**
 * A role, method or path left out matches any request.
 */
interface PlannedReply {
  role?: string;
  method?: string;
  /** Segments that start with ":" match any value. */
  path?: string;
  /** 0 cuts the connection. */
  status?: number;
  /** The call is carried out before the planned answer takes the place of its own. */
  done?: boolean;
  /** Without status and body the role answers as always, only later. */
  body?: unknown;
  delayMs?: number;
  /** A file breaks off in its middle. */
  half?: boolean;
  /**
   * How many requests the plan still serves; the route that adds it fills in 1 when none is given.
   */
  times?: number;
}

interface ScriptUpdate {
  found: boolean;
  /** What the download reports, one after the other. */
  progress: { totalBytes: number; receivedBytes: number }[];
  failure?: string;
}

interface Ask {
  query: Query;
  params: Record<string, string>;
  body: Record<string, unknown>;
  request: IncomingMessage;
  response: ServerResponse;
}

const KEPT_REQUESTS = 5000;
const KEPT_BYTES = 200 * 1024 * 1024;
/**
 * Goes by the announced length of each body, not by the memory it takes; a request without that
 * header counts as 0.
 */
const bytesOf = (requests: SeenRequest[]) =>
  requests.reduce((sum, { headers }) => sum + Number(headers['content-length'] ?? 0), 0);

/**
 * Shared as the starting value, so it must not be changed in place; a new update is spread over a
 * copy.
 */
const noUpdate: ScriptUpdate = { found: false, progress: [] };

/** What tests set and see: the town on stage, the requests so far, the answers planned. */
export class Control {
  /**
   * Set by reset, which the constructor calls. A reset replaces the town, so a reference kept
   * elsewhere goes stale.
   */
  town!: Town;
  private scenario!: ScenarioName;
  private seen: SeenRequest[] = [];
  private count = 0;
  private planned: PlannedReply[] = [];
  private update = noUpdate;
  private readonly listeners = new Set<ServerResponse>();
  private hear: (event: TownEvent) => void = () => {};

  constructor(
    scenario: ScenarioName,
    private readonly sendSms: (phoneNumber: string, code: string) => void,
  ) {
    this.reset(scenario);
  }

  reset(name: ScenarioName) {
    // Checked before anything is replaced, so an unknown name leaves the present town as it was.
    // Object.hasOwn also turns away inherited names such as "toString".
    if (!Object.hasOwn(scenarios, name)) throw new HttpError(400, `No scenario "${name}"`);
    this.town = new Town(this.sendSms);
    this.scenario = name;
    this.seen = [];
    this.count = 0;
    this.planned = [];
    this.update = noUpdate;
    scenarios[name].fill(this.town);
    // Set after the scenario is filled in, so events told while filling do not reach the listener.
    // The arrow function looks up hear at each event, so a listener set later is heard too.
    this.town.tell = (event) => this.hear(event);
  }

  /** Also of the towns that a reset brings. */
  listenToTown(listener: (event: TownEvent) => void) {
    // There is one listener at a time; a second call replaces the first.
    this.hear = listener;
  }

  record(request: Omit<SeenRequest, 'n'>) {
    this.seen.push({ n: ++this.count, ...request });
    // Drops the oldest until both limits hold: with 5001 requests one goes. A single request above
    // the byte limit goes as well, and the loop ends there because an empty list sums to 0.
    while (this.seen.length > KEPT_REQUESTS || bytesOf(this.seen) > KEPT_BYTES) this.seen.shift();
  }

  /** The planned answer for this request, if any; each one counts down. */
  take(role: string, method: string, path: string): PlannedReply | undefined {
    // The earliest plan that fits wins, so two plans for one path are used up in the order they
    // were added.
    const plan = this.planned.find(
      (reply) =>
        (reply.role ?? role) === role &&
        (reply.method ?? method) === method &&
        (reply.path === undefined || matchPath(reply.path, path)),
    );
    // A plan with times 1 falls to 0 and is removed at once, but is still returned for this
    // request.
    if (plan && --plan.times! <= 0) this.planned.splice(this.planned.indexOf(plan), 1);
    return plan;
  }

  private emit(event: 'push' | 'update', data: unknown) {
    for (const listener of this.listeners) {
      // The empty line ends the event. JSON escapes line breaks inside strings, so the data stays
      // on one line.
      listener.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
    }
    return { isSuccess: true, listeners: this.listeners.size };
  }

  private listen({ response }: Ask) {
    // The response is left open for later events. Since its headers are sent now, answer adds no
    // JSON of its own.
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    // Tells the browser's EventSource to wait 500 ms before it connects again.
    response.write('retry: 500\n\n');
    this.listeners.add(response);
    // Without this, emit would go on writing to closed connections and count them as listeners.
    response.on('close', () => this.listeners.delete(response));
  }

  private readonly route = createRouter<(ask: Ask) => unknown>({
    'POST /control/reset': ({ body }) => {
      // The cast checks nothing; reset itself refuses a name it does not know.
      this.reset((body.scenario as ScenarioName) ?? 'default');
      return { isSuccess: true };
    },
    'POST /control/deposit': ({ body }) => {
      const payment = this.town.payments.get(body.transactionId as Id);
      const offer = this.town.offers.get(body.offerId as Id);
      if (payment) completePayment(this.town, payment);
      // The last argument skips the waiting time, so the deposit arrives at once.
      if (offer) arriveDeposit(this.town, offer, true);
      const { delayMs } = body;
      // Compared with undefined so that a delay of 0 is taken too; it applies to later deposits.
      if (delayMs !== undefined) this.town.depositDelay = Number(delayMs);
      return { isSuccess: Boolean(payment ?? offer) || delayMs !== undefined };
    },
    'POST /control/cash': ({ body }) => {
      moveCash(this.town, String(body.userId), { cash: Number(body.cash), ment: '캐시 충전' });
      return { isSuccess: true };
    },
    'POST /control/academy': ({ body }) => {
      const job = this.town.jobOffers.get(body.jobOfferId as Id);
      const offered = this.town.jobApplies.find(
        ({ jobOfferId, tutorId }) => jobOfferId === job?.id && tutorId === body.tutorId,
      );
      // Either the tutor's application is removed or, if there is none, the job itself is closed;
      // one call never does both.
      if (offered) this.town.jobApplies.remove(offered.id);
      else if (job) job.offer_state = 'closed';
      return { isSuccess: !!job };
    },
    'POST /control/event': ({ body }) => {
      Object.assign(this.town.events.get('goods')!, body);
      return { isSuccess: true };
    },
    'POST /control/approve': ({ body }) => {
      const userId = String(body.userId);
      for (const proof of this.town.member(userId).authentications) {
        if (proof.state === 'waiting') proof.state = 'accept';
      }
      const tutor = this.town.tutors.get(userId);
      // Judged only after the proofs above were accepted, since the status is worked out from the
      // account as it is now.
      if (tutor && univAuthStatus(this.town.member(userId)) === 'accept') {
        // A document that is already there is kept.
        tutor.univAuth ??= { authenticationDocument: '재학증명서' };
      }
      for (const document of tutor?.listAuthDoc ?? []) {
        // These documents use 'approved' where the proofs above use 'accept'.
        if (document.state === 'waiting') document.state = 'approved';
      }
      for (const { extraProfile } of this.town.requests.filter((row) => row.userId === userId)) {
        // Also skips requests without a school proof, as undefined is not 'waiting'; below this
        // line the proof exists.
        if (extraProfile?.authSchool?.authSchoolState !== 'waiting') continue;
        Object.assign(extraProfile.authSchool, {
          authSchoolState: 'approved',
          authSchoolName: extraProfile.schoolName,
          authSchoolDocument: '학생증',
        });
      }
      return { isSuccess: true };
    },
    'GET /control/people': () => scenarios[this.scenario].people,
    'GET /control/requests': ({ query }) =>
      this.seen.filter(({ n }) => n > (query.number('since') ?? 0)),
    'POST /control/reply': ({ body }) => {
      // Stands after the spread so that times is always set and a number, which take needs for
      // counting down.
      this.planned.push({ ...(body as PlannedReply), times: Number(body.times ?? 1) });
      return { isSuccess: true };
    },
    'POST /control/push': ({ body }) =>
      this.emit('push', { identifier: randomUUID(), opened: false, ...body }),
    // The app's stand-in for script updates reads this; once it has "installed" an update it posts
    // {found: false}, as a restarted app is up to date.
    'GET /control/update': () => this.update,
    'POST /control/update': ({ body }) => {
      // Starts from the empty update and not from the last one: posting {found: false} also clears
      // earlier progress and failure.
      this.update = { ...noUpdate, ...body };
      return this.emit('update', this.update);
    },
    'GET /control/events': (ask) => this.listen(ask),
    'GET /control/sms': ({ query }) => ({
      code: this.town.certifications.get(query.text('phoneNumber') ?? '')?.code,
    }),
    'GET /control/state/:collection': ({ params }) => {
      const held: unknown = (this.town as unknown as Record<string, unknown>)[params.collection];
      // The name may be that of any property of the town, so whatever is not a table, such as the
      // deposit delay, gets a 404.
      if (!(held instanceof Table)) throw new HttpError(404, `No collection ${params.collection}`);
      return held.all();
    },
  } satisfies Routes<(ask: Ask) => unknown>);

  async answer(request: IncomingMessage, response: ServerResponse, path: string, query: Query) {
    const match = this.route(request.method ?? 'GET', path);
    // Decided before the body is read, so an unknown path fails without waiting for it.
    if (!match) throw new HttpError(404, `No ${request.method} ${path}`);
    const body = ((await readBody(request)) ?? {}) as Record<string, unknown>;
    // The result is not awaited, so handlers have to return plain values; a promise would be sent
    // as an empty object.
    const answer = match.handler({ query, params: match.params, body, request, response });
    if (!response.headersSent) sendJson(response, 200, answer);
  }
}
