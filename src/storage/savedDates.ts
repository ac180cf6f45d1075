import { parseDate } from '@/utils/date';
import type { Id } from '@/utils/ids';

import { DateService } from './DateService';

interface SavedDateCheck {
  key: string;
  userId: Id;
  differenceDays: number;
  /** The prompt is due. */
  onComplete: () => void;
  onCancel?: () => void;
  /** Prompt also when this device has no date yet. */
  required?: boolean;
}

/** Calls back whether the date saved for a prompt lies far enough back to prompt again. */
export async function checkSavedDateDifferenceDays(check: SavedDateCheck): Promise<void> {
  const id = `${check.key}${check.userId}`;
  const saved = parseDate((await DateService.getSavedDate(id))?.date);
  let isDue = check.required ?? false;
  if (saved) {
    const limit = new Date();
    limit.setDate(limit.getDate() - check.differenceDays);
    isDue = saved <= limit;
  } else {
    await DateService.saveDate({ id, date: new Date().toISOString() });
  }
  if (isDue) check.onComplete();
  else check.onCancel?.();
}
