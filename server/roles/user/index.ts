/*
 * Merges the operation tables of the user role into one, and adds an operation that hands a
 * written university back to the caller without storing it.
 */
import { Refusal, type Operations } from '../../call';
import { accountOperations } from './accounts';
import { documentOperations } from './documents';
import { eventOperations } from './events';
import { historyOperations } from './history';
import { homeOperations } from './home';
import { identityOperations } from './identity';
import { memberOperations } from './member';
import { membershipOperations } from './membership';
import { nameCardOperations } from './nameCards';
import { settingOperations } from './settings';

/**
 * Where two tables share a route the later spread wins, so their order matters as soon as keys
 * overlap.
 */
export const user: Operations = {
  ...accountOperations,
  ...memberOperations,
  ...membershipOperations,
  ...eventOperations,
  ...nameCardOperations,
  ...documentOperations,
  ...homeOperations,
  ...historyOperations,
  ...identityOperations,
  ...settingOperations,
  'POST /common/university': ({ body }) => {
    const university = body<{ name?: string }>('university');
    if (!university.name) throw new Refusal('학교 이름을 입력해주세요.');
    return { university };
  },
};
