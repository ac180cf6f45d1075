import { DeviceEventEmitter, Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';

import { SCREEN } from './layout';

const HEIGHT = 300;
let field: TestInstance | undefined;

/** Where the keyboard begins, or the screen ends. */
export const foot = () => SCREEN.height - (field ? HEIGHT : 0);
/** The field that is written in. */
export const writtenField = () => field;

/** Opens the keyboard for a field, or closes it. */
export function write(next?: TestInstance) {
  if (next === field) return;
  const before = field;
  field = next;
  before?.props.onBlur?.({ nativeEvent: {} });
  next?.props.onFocus?.({ nativeEvent: {} });
  if (!before === !next) return;
  const event = { duration: 0, endCoordinates: { height: next ? HEIGHT : 0, screenY: foot() } };
  const name = next ? 'Show' : 'Hide';
  const early = Platform.OS === 'ios' ? [`keyboardWill${name}`, 'keyboardWillChangeFrame'] : [];
  for (const type of [...early, `keyboardDid${name}`]) DeviceEventEmitter.emit(type, event);
}
