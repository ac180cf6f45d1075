import type { ReactElement } from 'react';

import type { NameCardApplyItem, NameCardDetail } from '@/records/membership';

export interface MyMembershipParams {
  /** The tab that opens first: that of the points when missing. */
  type?: 'point_list' | 'reward_guide';
}

export interface MembershipBenefitParams {
  /** Which tabs there are depends on the member's role. */
  tabIndex?: number;
}

/** The level that a benefit comes with. */
export interface BenefitLevelParams {
  level: number;
}

export interface BenefitDetailParams {
  title?: string;
  contents: ReactElement;
}

export interface SimpleBottomSheetParams {
  title: string;
  description?: string;
  body: ReactElement;
  /** False: only the phone's own way back closes the sheet. */
  backButtonEnabled?: boolean;
}

export interface NameCardFormParams {
  /** Its application holds at least the chosen design. */
  nameCardDetail: NameCardDetail;
  /** What was typed before and could not be sent. */
  unsent?: NameCardApplyItem;
  /** Told once the form has gone. */
  onComplete?: (item: NameCardApplyItem) => void;
}

export type SelectNameCardParams = Pick<NameCardFormParams, 'nameCardDetail' | 'onComplete'>;
