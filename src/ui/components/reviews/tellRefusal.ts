import type { ReviewRefusal } from '@/rules/review';
import { NormalToast, RedToast } from '@/utils/toasts';

export const tellRefusal = ({ message, isWithheld }: ReviewRefusal) =>
  (isWithheld ? RedToast : NormalToast)(message);
