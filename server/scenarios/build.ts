import type { UserRole } from '@/records/user';
import { FILES } from '../http';
import type { Account } from '../records/account';
import { newMember } from '../roles/user/accounts';
import type { Town } from '../town';

export const ago = (hours: number) => new Date(Date.now() - hours * 60 * 60 * 1000).toISOString();

interface Who extends Partial<Account> {
  id: string;
  nickname: string;
  phoneNumber: string;
}

export function addMember(town: Town, userRole: UserRole, who: Who): Account {
  return town.members.add({
    ...newMember(town, who.phoneNumber, userRole),
    createdAt: ago(24 * 200),
    accessedAt: ago(2),
    agreedStandardRuleAt: ago(24 * 200),
    authentications: [{ type: 'auth_self', state: 'accept' }],
    ...who,
  });
}

export const avatar = (name: string) => ({ fileUrl: `${FILES}${name}.png` });
