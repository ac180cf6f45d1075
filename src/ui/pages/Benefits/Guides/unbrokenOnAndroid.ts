import { Platform } from 'react-native';

import { Parser } from '@/utils/Parser';

/** For texts that keep their words whole on iPhones. */
export const unbrokenOnAndroid = (text: string) =>
  Platform.OS === 'android' ? Parser.unbroken(text) : text;
