import { device } from '@/platform/device';
import type { LoginUser } from '@/records/user';
import {
  LEARNING_CONTENT_VUDU_DETAIL_PURCHASE_WEB_URL,
  MATH_BANK_CATEGORY,
} from '@/utils/webAddresses';

/** Where a tutor buys the pass. */
export const purchasePage = ({ id, userRole }: LoginUser) =>
  `${LEARNING_CONTENT_VUDU_DETAIL_PURCHASE_WEB_URL}category=${MATH_BANK_CATEGORY}&userId=${id}&userRole=${userRole}&device=${device.systemName}`;
