import type { ExpoConfig } from 'expo/config';

import { displayName } from './appName.json';

const weights = ['Light', 'Regular', 'Medium', 'Bold'];
const typeface = weights.map(
  (weight) => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
);

const config: ExpoConfig = {
  name: displayName,
  slug: 'velmo-study',
  scheme: 'velmostudy',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: process.env.IOS_BUNDLE_ID || 'com.velmo.study',
    buildNumber: process.env.BUILD_NUMBER || '1',
    supportsTablet: false,
  },
  android: {
    package: process.env.ANDROID_PACKAGE || 'com.velmo.study',
    versionCode: Number(process.env.BUILD_NUMBER || 1),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-font', { fonts: typeface }],
    'expo-sqlite',
    'expo-splash-screen',
    [
      'expo-image-picker',
      {
        photosPermission: '프로필과 인증 서류에 쓸 사진을 고르기 위해 사진첩을 사용합니다.',
        cameraPermission: '프로필과 인증 서류에 쓸 사진을 찍기 위해 카메라를 사용합니다.',
        microphonePermission: false,
      },
    ],
  ],
};

export default config;
