import type { ExpoConfig } from 'expo/config';

import { displayName } from './appName.json';

const weights = ['Light', 'Regular', 'Medium', 'Bold'];
const typeface = weights.map(
  (weight) => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
);

const {
  IOS_BUNDLE_ID,
  ANDROID_PACKAGE,
  BUILD_NUMBER,
  UPDATES_ADDRESS,
  UPDATES_CERTIFICATE,
  GOOGLE_SERVICES_ANDROID,
  GOOGLE_SERVICES_IOS,
} = process.env;

// Scripts that arrive over the air run only when their signature holds: without a certificate to
// check it against, a build takes none at all.
const updates: ExpoConfig['updates'] =
  UPDATES_ADDRESS && UPDATES_CERTIFICATE
    ? {
        url: UPDATES_ADDRESS,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const messaging: ExpoConfig['plugins'] =
  GOOGLE_SERVICES_ANDROID && GOOGLE_SERVICES_IOS
    ? [
        '@react-native-firebase/app',
        '@react-native-firebase/messaging',
        ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
      ]
    : [];

const config: ExpoConfig = {
  name: displayName,
  slug: 'velmo-study',
  scheme: 'velmostudy',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  runtimeVersion: { policy: 'appVersion' },
  updates,
  ios: {
    bundleIdentifier: IOS_BUNDLE_ID || 'com.velmo.study',
    buildNumber: BUILD_NUMBER || '1',
    supportsTablet: false,
    googleServicesFile: GOOGLE_SERVICES_IOS,
  },
  android: {
    package: ANDROID_PACKAGE || 'com.velmo.study',
    versionCode: Number(BUILD_NUMBER || 1),
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ...messaging,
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
