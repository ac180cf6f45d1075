import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import {
  type APIRequestContext,
  type BrowserContext,
  expect,
  test as base,
  type Page,
} from '@playwright/test';

import { openServers } from '../server/testing';
import { enterCode } from './login';

export { askForCode, enterCode } from './login';

export interface SeenRequest {
  n: number;
  role: string;
  method: string;
  path: string;
  query: Record<string, unknown>;
  body: Record<string, unknown>;
}

/** The control side of the local servers. */
export class Control {
  constructor(
    private readonly request: APIRequestContext,
    readonly address: string,
  ) {}

  private post = (path: string, data: object) => this.request.post(`/control/${path}`, { data });

  async reset(scenario: 'default' | 'empty' | 'large' | 'safepayment') {
    await this.post('reset', { scenario });
    // Money comes when a test says so, however long it takes.
    await this.post('deposit', { delayMs: 3_600_000 });
  }
  reply = (reply: object) => this.post('reply', reply);
  update = (update: object) => this.post('update', update);
  /** Cash that a member charges on the web site. */
  charge = (userId: string, cash: number) => this.post('cash', { userId, cash });

  /** The staff accepts the papers that a member has sent. */
  approve = (userId: string) => this.post('approve', { userId });

  /** The event that tutors enter is over. */
  endEvent = () => this.post('event', { finishedAt: '2020-01-01T00:00:00.000Z' });

  /** Reaches the page once that listens. */
  async push(push: object): Promise<void> {
    await expect(async () => {
      const { listeners } = await (await this.post('push', push)).json();
      expect(listeners).toBeGreaterThan(0);
    }).toPass();
  }

  async requests(filter: Partial<SeenRequest> = {}): Promise<SeenRequest[]> {
    const all: SeenRequest[] = await (await this.request.get('/control/requests')).json();
    return all.filter((seen) =>
      Object.entries(filter).every(([key, value]) => seen[key as keyof SeenRequest] === value),
    );
  }

  async sms(phoneNumber: string): Promise<string> {
    return (await (await this.request.get('/control/sms', { params: { phoneNumber } })).json())
      .code;
  }

  async state<T = Record<string, unknown>>(collection: string): Promise<T[]> {
    return (await this.request.get(`/control/state/${collection}`)).json();
  }
}

const NEWS = '[role=alert], [role=status], [aria-live]';

/** Keeps in the page what it said in passing: a toast stands for two seconds only. */
function rememberNews(news: string) {
  const heard = new Set<string>();
  Object.assign(window, { heard });
  const hear = (element?: Element | null) => {
    if (element?.textContent) heard.add(element.textContent);
  };
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      for (const node of [target, ...addedNodes]) {
        const element = node instanceof Element ? node : node.parentElement;
        hear(element?.closest(news));
        element?.querySelectorAll(news).forEach(hear);
      }
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/**
 * A press that is tried again first scrolls its target to an edge. That turns the pager of the tabs,
 * too, and the app takes it for a swipe.
 */
function keepOpenTab() {
  const keep = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    const open = target.querySelector<HTMLElement>(':scope > [role=tabpanel]:not([inert])');
    if (open) target.scrollLeft = open.offsetLeft;
  };
  document.addEventListener('scroll', keep, true);
}

/** Waits for a toast, also for one that has gone again. */
export const expectToast = (page: Page, text: string | RegExp) =>
  expect
    .poll(() =>
      page.evaluate(() => [...(window as unknown as { heard: Set<string> }).heard].join('\n')),
    )
    .toMatch(text);

/** Opens the home of another member beside the page of the test. */
export type SignInBeside = (phoneNumber: string) => Promise<Page>;

interface Fixtures {
  control: Control;
  errors: string[];
  signInBeside: SignInBeside;
}

/** Each worker has local servers of its own, so that flows run side by side. */
export const test = base.extend<Fixtures, { address: string }>({
  address: [
    async ({}, use) => {
      const servers = await openServers({
        scenario: 'default',
        webBuild: process.env.WEB_BUILD || 'dist/web',
        escrowSecret: process.env.EXPO_PUBLIC_ESCROW_SECRET,
        sendSms: () => {},
      });
      await use(servers.origin);
      await servers.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ address }, use) => use(address),
  context: async ({ context }, use, info) => {
    const log: string[] = [];
    context.on('console', (message) => log.push(message.text()));
    await context.addInitScript(rememberNews, NEWS);
    await context.addInitScript(keepOpenTab);
    await use(context);
    // A rare failure under load can't be tried again.
    if (info.status === info.expectedStatus) return;
    for (const page of context.pages()) {
      const shown = await page.innerText('body', { timeout: 1000 }).catch(String);
      log.push(`${page.url()} showed ${JSON.stringify(shown.slice(0, 500))}`);
    }
    console.log(log.slice(-40).join('\n'));
  },
  control: [
    async ({ request, address }, use) => {
      const control = new Control(request, address);
      await control.reset('default');
      await use(control);
    },
    { auto: true },
  ],
  /** What went wrong in the page without anybody catching it. */
  errors: async ({ page }, use) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    await use(errors);
  },
  signInBeside: async ({ browser, control }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async (phoneNumber) => {
      const context = await browser.newContext();
      contexts.push(context);
      await context.addInitScript(keepOpenTab);
      const page = await context.newPage();
      await signIn(page, control, phoneNumber);
      return page;
    });
    // Else they would go on talking to the servers of the next test.
    for (const context of contexts) await context.close();
  },
});

export { expect };

/** Members of the default scenario, by their phone numbers. */
export const people = {
  tutor: '01000000101',
  otherTutor: '01000000102',
  /** Has written nothing yet. */
  newTutor: '01000000105',
  /** Is paid directly: one deal for each state. */
  dealTutor: '01000000116',
  /** Has offers in many states. */
  searchingTutor: '01000000106',
  student: '01000000201',
  /** Has not proven who she is. */
  newStudent: '01000000202',
  /** Looks for a tutor of maths. */
  seeker: '01000000235',
  parent: '01000000301',
  /** May order a name card. */
  cardTutor: '01000000110',
  /** Has proven nothing yet. */
  newParent: '01000000305',
  /** Studies and business documents were turned down. */
  rejectedTutor: '01000000103',
  /** Has an account as a parent and one as a tutor. */
  parentAndTutor: '01000000302',
};

type Storage = Awaited<ReturnType<ReturnType<Page['context']>['storageState']>>;

/** What the browser keeps of a member, for all workers: the first one to need it signs in. */
const sessions = {
  file: (phoneNumber: string) => join(test.info().project.outputDir, 'sessions', phoneNumber),
  read(phoneNumber: string, origin: string): Storage | undefined {
    const file = this.file(phoneNumber);
    if (!existsSync(file)) return undefined;
    const state: Storage = JSON.parse(readFileSync(file, 'utf8'));
    return { ...state, origins: state.origins.map((one) => ({ ...one, origin })) };
  },
  write(phoneNumber: string, state: Storage) {
    const file = this.file(phoneNumber);
    mkdirSync(dirname(file), { recursive: true });
    // Another worker never reads half of it.
    writeFileSync(`${file}-${process.pid}`, JSON.stringify(state));
    renameSync(`${file}-${process.pid}`, file);
  },
};

/**
 * Signs a member with one account in; the next address that the page opens finds the member there.
 */
export async function asMember(page: Page, control: Control, phoneNumber: string) {
  const context = page.context();
  let kept: Storage | undefined;
  const keep = async () => JSON.stringify((kept = await context.storageState({ indexedDB: true })));
  const member = '"type":"User"';
  const session = sessions.read(phoneNumber, control.address);
  if (session) {
    // On a busy device the page that writes it may be gone before it is written.
    return expect(async () => {
      await context.setStorageState(session);
      expect(await keep()).toContain(member);
    }).toPass();
  }
  await page.goto('/');
  await enterCode(page, control, phoneNumber);
  // Students and parents may be asked a question before they come to their home.
  await page.waitForURL(({ pathname }) => !pathname.startsWith('/LoginByPhonePage'));
  // On a busy device the login goes on before it is kept.
  await expect.poll(keep).toContain(member);
  if (kept) sessions.write(phoneNumber, kept);
  // What a test plans is not for the page that the login has opened.
  await page.goto('about:blank');
}

/** Opens the home of a member with one account. */
export async function signIn(page: Page, control: Control, phoneNumber: string) {
  await asMember(page, control, phoneNumber);
  // The home is there before the app has asked for updates: what a test plans is not for that.
  const lastStep = page.waitForRequest('**/control/update');
  await page.goto('/');
  await lastStep;
  // A sheet that asks something may lie over it by then.
  await page.getByRole('tab', { name: '홈', includeHidden: true }).waitFor({ state: 'attached' });
}
