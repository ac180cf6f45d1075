import { Platform } from 'react-native';

/** Android counts by its API level, iOS by its leading number. */
export const isSystemAtLeast = (platform: 'android' | 'ios', version: number): boolean =>
  Platform.OS === platform && parseInt(String(Platform.Version), 10) >= version;

export const useOSversionCheck = isSystemAtLeast;

/** From API level 33 on, Android itself tells that a text was copied. */
export const useCheckAndroid33ForToast = () => ({
  checkAndroid33ForToast: Platform.OS === 'android' && !isSystemAtLeast('android', 33),
});
