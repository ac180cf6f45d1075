/*
 * Gathers the operations of the server's roles into one table and pairs them with the envelope
 * that wraps their answers. The academy and old roles answer in snake case, the others in the
 * standard form. A new role has to be added to the table, with its envelope if it differs.
 */
import type { Operations } from '../call';
import { academy } from './academy';
import { admin } from './admin';
import { chat } from './chat';
import { community } from './community';
import { consulting, consultingweb } from './consulting';
import { escrow } from './escrow';
import { finance } from './finance';
import { learningcontent } from './learningcontent';
import { lesson } from './lesson';
import { old } from './old';
import { pay } from './pay';
import { user } from './user';
import { web } from './web';

export interface Role {
  operations: Operations;
  /** How the role wraps what an operation answers. */
  envelope: (isSuccess: boolean, message: string, payload: object) => object;
}

/**
 * The payload is spread last and at the top level, so a payload field called isSuccess or
 * systemMessage would replace the one set here.
 */
const standard: Role['envelope'] = (isSuccess, systemMessage, payload) => ({
  isSuccess,
  systemMessage,
  ...payload,
});

/**
 * Success is the number 1 or 0 here, not a boolean as in the standard form.
 */
const snakeCase: Role['envelope'] = (isSuccess, system_message, payload) => ({
  is_success: isSuccess ? 1 : 0,
  system_message,
  ...payload,
});

const role = (operations: Operations, envelope = standard): Role => ({ operations, envelope });

/**
 * livechat has an entry without operations, so looking it up still finds a role.
 */
export const roles: Record<string, Role> = {
  user: role(user),
  lesson: role(lesson),
  chat: role(chat),
  // It speaks through its hub alone.
  livechat: role({}),
  community: role(community),
  academy: role(academy, snakeCase),
  learningcontent: role(learningcontent),
  admin: role(admin),
  old: role(old, snakeCase),
  escrow: role(escrow),
  finance: role(finance),
  pay: role(pay),
  consulting: role(consulting),
  consultingweb: role(consultingweb),
  web: role(web),
};
