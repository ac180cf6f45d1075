/*
 * Hands a text to the platform's sharing and logs a rejection.
 */
import { shareText } from '@/platform/share';

export function doShare(message: string): void {
  shareText(message).catch((error) => console.log('Share error:', error));
}
