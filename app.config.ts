import type { ExpoConfig } from 'expo/config';
import { require as load } from 'tsx/cjs/api';

import { displayName, version } from './src/about.json';

// The configuration is read as it stands: it can't import the app's own files.
const { missingSettings }: typeof import('./src/missingSettings') = load(
  './src/missingSettings',
  __filename,
);
const missing = missingSettings();
if (missing.length)
  throw new Error(`With a real server, src/settings.ts needs these, too: ${missing.join(', ')}`);

const weights = ['Light', 'Regular', 'Medium', 'Bold'];
const typeface = weights.map(
  (weight) => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
);

// Scripts that arrive over the air run only when their signature holds: without a certificate to
// check it against, a build takes none at all.
const updates: ExpoConfig['updates'] =
  process.env.UPDATES_ADDRESS && process.env.UPDATES_CERTIFICATE
    ? {
        url: process.env.UPDATES_ADDRESS,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: process.env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const hasPush = !!process.env.GOOGLE_SERVICES_ANDROID && !!process.env.GOOGLE_SERVICES_IOS;
const messaging = hasPush ? ['@react-native-firebase/app', './plugins/push'] : [];

const config: ExpoConfig = {
  name: displayName,
  slug: 'velmo-study',
  scheme: 'velmostudy',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/images/app/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  ios: {
    bundleIdentifier: process.env.IOS_BUNDLE_ID || 'com.velmo.study',
    buildNumber: process.env.BUILD_NUMBER || '1',
    supportsTablet: false,
    googleServicesFile: hasPush ? process.env.GOOGLE_SERVICES_IOS : undefined,
    infoPlist: {
      // The system's own menus and pickers follow it.
      CFBundleDevelopmentRegion: 'ko',
      LSApplicationQueriesSchemes: ['itms-apps'],
      // The store wants a reason for all that the map's module could do; the app never asks.
      NSLocationWhenInUseUsageDescription:
        '지도에서 내 주변의 과외장소를 보여드리기 위해 사용합니다.',
      // iOS ends an app without it when a picture on a web page is kept.
      NSPhotoLibraryAddUsageDescription: '웹페이지의 사진을 사진첩에 저장하기 위해 사용합니다.',
    },
  },
  android: {
    package: process.env.ANDROID_PACKAGE || 'com.velmo.study',
    adaptiveIcon: {
      foregroundImage: './src/assets/images/app/foreground.png',
      backgroundColor: '#14C8A8',
    },
    versionCode: Number(process.env.BUILD_NUMBER || 1),
    googleServicesFile: hasPush ? process.env.GOOGLE_SERVICES_ANDROID : undefined,
    // The id of the member on the device is all that a session needs.
    allowBackup: false,
    blockedPermissions: [
      // The template asks for it, though only the developer's menu draws over other apps.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Films are taken by the phone's own camera app.
      'android.permission.RECORD_AUDIO',
      // The app only counts which screens are opened: no need for the id by which ads know a phone.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/logo/symbol@3x.png' },
  // Without this a page begins with everything that any two screens share.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    ...messaging,
    './plugins/lightOnly',
    './plugins/noticeActivity',
    './plugins/pods',
    './plugins/steadyWindow',
    ['expo-status-bar', { style: 'dark' }],
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static' },
        // An outdated app asks whether the phone has the store.
        android: {
          manifestQueries: {
            intent: [{ action: 'VIEW', data: { scheme: 'market' } }],
          },
          // The map's module is in no common collection.
          extraMavenRepos: process.env.MAP_REPOSITORY ? [process.env.MAP_REPOSITORY] : [],
        },
      },
    ],
    ['expo-font', { fonts: typeface }],
    'expo-sqlite',
    ['@mj-studio/react-native-naver-map', { client_id: process.env.MAP_CLIENT_ID || '' }],
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/app/splash.png',
        imageWidth: 160,
        backgroundColor: '#FFFFFF',
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: '프로필과 인증 서류에 쓸 사진을 고르기 위해 사진첩을 사용합니다.',
        cameraPermission: '프로필과 인증 서류에 쓸 사진을 찍기 위해 카메라를 사용합니다.',
        microphonePermission: '웹페이지에서 동영상을 촬영할 때 소리를 함께 담기 위해 사용합니다.',
      },
    ],
  ],
};

export default config;
