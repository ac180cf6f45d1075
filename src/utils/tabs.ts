import type { UserRole } from '@/records/user';

/**
 * The tabs at which other pages, servers and links open a page: a name for each place on the screen.
 * `tabsInOrder` makes the page's own list from the same names. Servers know the numbers alone, so a
 * new tab comes last, or the servers' links change with it.
 */
export const introductionTab = {
  settings: 0,
  classInformation: 1,
  tutorInformation: 2,
  reviews: 3,
  careers: 4,
  otherCareers: 5,
} as const;

/** Of a tutor; others have no tabs there. */
export const authenticationTab = { checks: 0, documents: 1 } as const;

/** Without make-up lessons, those behind them stand one place earlier. */
export const classTab = { information: 0, makeUps: 1, journals: 2, benefits: 3 } as const;

/** Of the introductions of others, as a tutor sees them. */
export const otherTutorsTab = { list: 0, ranking: 1 } as const;

export const tutorSquareTab = { all: 0, best: 1 } as const;

export const ownFilesTab = { bookmarked: 0, bought: 1 } as const;

/** `ofRole`: the rare events of tutors, the lectures of parents. Students have nothing there. */
export const benefitsTab = { levels: 0, coupons: 1, ofRole: 2, cashback: 3 } as const;

export const cashbackTab = (role: UserRole | undefined) =>
  role === 'tutee' ? benefitsTab.ofRole : benefitsTab.cashback;
