import type { TextInputInstance } from 'react-native';

/**
 * To be called while a field of digits changes, with the grouped text that it will show: keeps the
 * caret behind the digit that it stands behind.
 */
export type KeepCaret = (field: TextInputInstance | null, shown: string) => void;
