/*
 * Answers the app's questions about members: an account or its fans, blocks, reports,
 * authentication states, notices, agreements and member counts. The handlers look records up in
 * the shared town, read or change them there, and shape the answer. Accounts pass through
 * memberSeenBy, which also gets the viewer's id in the lists of fans and blocks. Withdrawn members
 * keep their record with deletedAt set, so the fan list and the counts have to leave them out
 * themselves.
 */
import type { Picture } from '@/records/user';
import type { AuthenticationType } from '@/records/verification';
import { Refusal, type Operations } from '../../call';
import { canOpenOtherAccount } from '../../records/account';
import { pageOf } from '../../page';
import { memberSeenBy } from '../../views/account';
import { requestSeenBy } from '../../views/request';
import { tellNotice } from '../../records/notice';

export const memberOperations: Operations = {
  'GET /api/user': ({ town, query }) => {
    const id = query.text('id');
    // One route serves two questions: with an id it tells about that account, without one it lists
    // those who bookmarked userId.
    if (id) {
      const account = town.member(id);
      const canSignUpOtherAccount = canOpenOtherAccount(town.accountsOf(account.phoneNumber));
      return { user: { ...memberSeenBy(town, account), canSignUpOtherAccount } };
    }
    const userId = query.text('userId');
    // Bookmarks whose member can't be found drop out through the empty array. Fans who withdrew or
    // whom userId has blocked go too, and reversing puts the bookmark stored last first.
    const fans = town.bookmarks
      .filter(({ targetId }) => targetId === userId)
      .flatMap((bookmark) => town.members.get(bookmark.userId) ?? [])
      .filter(({ id, deletedAt }) => !deletedAt && !town.hasMark(town.blocks, userId, id))
      .reverse();
    // The count covers the whole filtered list, the users just the asked page.
    return {
      bookmarkCount: fans.length,
      users: pageOf(fans, query.page).map((fan) => ({
        ...memberSeenBy(town, fan, userId),
        requests: town.requestsOf(fan.id).map((request) => requestSeenBy(town, request, userId)),
      })),
    };
  },
  'GET /api/user/block': ({ town, query }) => {
    const userId = query.text('userId');
    return {
      list: town.blocks
        .filter((block) => block.userId === userId)
        .flatMap(({ targetId }): object[] => {
          // A block can point at a member or a job academy; a target found in neither is left out.
          const account = town.members.get(targetId);
          if (account) return [memberSeenBy(town, account, userId)];
          const academy = town.jobAcademies.get(targetId);
          return academy ? [{ id: academy.id, nickname: academy.name }] : [];
        }),
    };
  },
  'POST /api/user/block': ({ town, query }) => {
    const [userId, targetId] = [query.text('userId'), query.text('targetUserId')];
    if (!userId || !targetId || userId === targetId)
      throw new Refusal('차단할 수 없는 회원이에요.');
    town.setMark(town.blocks, userId, targetId, query.flag('state'));
  },
  'POST /api/user/report': ({ town, body }) => {
    const { images, ...report } = body<{ images?: Picture[] }>('report');
    town.logOnce('report', report, {
      images: images?.map((image) => town.keepPicture(image)),
    });
    return { systemMessage: '신고가 접수되었어요. 확인 후 빠르게 조치할게요.' };
  },
  'GET /api/user/authentication': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const types: AuthenticationType[] =
      account.userRole === 'tutor' ? ['auth_self', 'auth_academic'] : ['auth_self', 'auth_child'];
    const none = (type: AuthenticationType) => ({ type, state: 'none' });
    // The list has one entry for each type the role can have, in a fixed order, with state none
    // where the account has no record.
    return {
      list: types.map(
        (type) => account.authentications.find((item) => item.type === type) ?? none(type),
      ),
    };
  },
  'GET /api/user/notice': ({ town, query }) => ({
    list: town.notices
      .filter(({ userId }) => userId === query.text('userId'))
      .sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''))
      .map(tellNotice),
  }),
  'POST /api/user/log': ({ town, query }) => {
    const account = town.member(query.text('userId'));
    const type = query.text('type') ?? '';
    if (type === 'agree_standard_regulations' && query.flag('isAgree')) {
      // Only an agreement moves this time; a refusal is just logged below.
      account.agreedStandardRuleAt = new Date().toISOString();
    }
    town.log(type, { userId: account.id, isAgree: query.flag('isAgree') });
  },
  'GET /api/user/checkRule': ({ town, query }) => ({
    // This server writes its times without a zone.
    agreed_at: town.member(query.text('userId')).agreedStandardRuleAt?.replace(/Z$/, ''),
  }),
  'GET /api/main/check': ({ town, query }) => void town.member(query.text('userId')),
  'GET /api/setting/membercount': ({ town }) => {
    // With 3 tutors here, one of them withdrawn, the answer for tutors is 348,000 + 2 = 348,002.
    const count = (role: string) =>
      town.members.filter((account) => account.userRole === role && !account.deletedAt).length;
    return {
      tuteeCount: MEMBERS_ELSEWHERE.tutee + count('tutee'),
      parentCount: MEMBERS_ELSEWHERE.parent + count('parent'),
      tutorCount: MEMBERS_ELSEWHERE.tutor + count('tutor'),
    };
  },
};

/** The town is a corner of a large country: the home tab shows counts from 10,000 on. */
const MEMBERS_ELSEWHERE = { tutee: 152_000, parent: 231_000, tutor: 348_000 };
