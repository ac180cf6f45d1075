import { keyboard } from '@/platform/keyboard';
import { useScreenSize } from '@/platform/screen';

const LOW = 760;

/** True while the keyboard leaves a low screen little room: what can wait goes, so that the text shows. */
export function useIsCramped() {
  const { height } = useScreenSize();
  return keyboard.useTop() !== undefined && height < LOW;
}
