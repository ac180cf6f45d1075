/*
 * Carries a phone identity check from its start to its result. Starting one writes an identity
 * entry to the town's log under a fresh token, and the answer to the app carries that token. The
 * receiving operation finds the entry by its token, stores the outcome on it and updates the
 * account. It answers with an HTML page that holds the result as escaped JSON.
 */
import type { Operations } from '../../call';
import { HtmlPage } from '../../call';
import { setAuthentication } from '../../records/account';
import { escaped } from '../web/pages';

type Form = Record<string, string>;

const failures: Record<string, object> = {
  under_14: { failType: 'under_14', systemMessage: '만 14세 미만은 이용할 수 없어요.' },
  other_phone: {
    failType: 'matching_phone',
    systemMessage: '가입하신 휴대폰 번호로 인증해주세요.',
  },
  own_phone: {
    failType: 'matching_phone_child',
    systemMessage: '자녀 명의의 휴대폰 번호로 인증해주세요.',
  },
};

/** The phone check, between the app and the provider's pages. */
export const identityOperations: Operations = {
  'GET /api/user/authentication/nice': ({ town, query }) => {
    const token = String(town.nextId());
    town.log('identity', {
      token,
      userId: town.member(query.text('userId')).id,
      isOfChild: query.flag('authChild'),
      returnAddress: query.text('returnurl'),
    });
    return {
      tokenVersionId: token,
      encData: `data of ${token}`,
      integrityValue: `sum of ${token}`,
    };
  },
  'POST /api/user/authentication/nice/receive': ({ town, whole }) => {
    const { token = '', outcome = '' } = whole<Form>();
    const asked = town.logs.find((entry) => entry.kind === 'identity' && entry.token === token);
    const tell = (result: object) => new HtmlPage(escaped(JSON.stringify(result)));
    // Each check has one result.
    if (!asked || asked.outcome) return tell({ isSuccess: false });
    asked.outcome = outcome;
    // A check for a child leaves the member's own account unmarked: under_14 still fails below,
    // but only a member's own check sets isUnder14.
    if (outcome === 'under_14' && !asked.isOfChild) {
      const reason = { isUnder14: true, blackReason: '만 14세 미만' };
      Object.assign(town.member(String(asked.userId)), reason);
    }
    if (failures[outcome]) return tell({ isSuccess: false, ...failures[outcome] });
    const userId = String(asked.userId);
    if (asked.isOfChild) {
      const authChildItem = { userId, name: '이서준', birthday: '2012-05-05' };
      return tell({ isSuccess: true, failType: null, authChildItem });
    }
    const account = town.member(userId);
    setAuthentication(account, { type: 'auth_self', state: 'accept' });
    // Only gaps are filled, so a birthday already on the account stays; without one a parent gets
    // 1981-04-05 and others 2001-04-05.
    account.authName ??= '김하늘';
    account.gender ??= 'F';
    account.birthday ??= account.userRole === 'parent' ? '1981-04-05' : '2001-04-05';
    return tell({ isSuccess: true, failType: null });
  },
};
