import { loadAsync } from 'expo-font';

/** Texts show in the system's typeface until their weight has arrived. */
export function loadTypeface() {
  loadAsync({
    'Pretendard-Light': require('pretendard/dist/web/static/woff2/Pretendard-Light.woff2'),
    'Pretendard-Regular': require('pretendard/dist/web/static/woff2/Pretendard-Regular.woff2'),
    'Pretendard-Medium': require('pretendard/dist/web/static/woff2/Pretendard-Medium.woff2'),
    'Pretendard-Bold': require('pretendard/dist/web/static/woff2/Pretendard-Bold.woff2'),
  }).catch(() => {});
}
