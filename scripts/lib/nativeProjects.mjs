/*
 * Generates the native Android and iOS projects twice, once with the settings of a release and
 * once with none, and checks that the written files hold certain texts. Each round copies the
 * sources into a temporary folder of its own, runs `expo prebuild` there and searches the results.
 * It answers {code, output}, where code 0 means that no text was missing.
 */
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import {
  convertCertificateToCertificatePEM,
  generateKeyPair,
  generateSelfSignedCodeSigningCertificate,
} from '@expo/code-signing-certificates';

import { localEnv } from './env.mjs';
import { run } from './process.mjs';

/**
 * Relative to the working directory, so the caller has to run from the root of the project. The
 * generator works in a copy of these and a link to node_modules: a file that the config comes to
 * read from elsewhere has to be added here.
 */
const sources = ['package.json', 'app.config.ts', 'tsconfig.json', 'plugins', 'src'];

/** What every build depends on and nothing else would notice when it went missing. */
const always = {
  // Without the two, the push packages stop the installation of the pods.
  'ios/Podfile': ['$RNFirebaseDisableSPM = true', '$RNFirebaseAnalyticsWithoutAdIdSupport = true'],
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "static"'],
};

/** The same of a release. */
const released = {
  ...always,
  'android/app/src/main/AndroidManifest.xml': [
    'android:name=".NoticeActivity"',
    '"com.google.android.gms.permission.AD_ID" tools:node="remove"',
    'android:allowBackup="false"',
    '|fontScale|density|locale|layoutDirection|navigation"',
    'android:scheme="velmostudy"',
    'expo.modules.updates.CODE_SIGNING_CERTIFICATE',
    '@drawable/notification_icon',
    'android:value="map-key"',
  ],
  'android/app/src/main/java/com/velmo/study/MainActivity.kt': ['intent.data = null'],
  'android/gradle.properties': ['https://map.example/android'],
  'android/app/src/main/res/values/styles.xml': ['<item name="android:windowLightStatusBar">true'],
  'ios/app/Info.plist': [
    '<string>velmostudy</string>',
    'Pretendard-Bold.otf',
    'NSCameraUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'remote-notification',
    '<string>map-key</string>',
  ],
  'ios/app/AppDelegate.swift': ['FirebaseApp.configure()'],
  'ios/app/app.entitlements': ['aps-environment'],
  'ios/app/Supporting/Expo.plist': ['EXUpdatesCodeSigningCertificate'],
};

/**
 * `released` looks for some of these values again: 'map-key' in the manifest and in Info.plist,
 * the map repository in gradle.properties. The names of the files have to match the keys of
 * `releaseFiles`.
 */
const releaseSettings = {
  UPDATES_ADDRESS: 'https://updates.example/manifest',
  UPDATES_CERTIFICATE: './certificate.pem',
  GOOGLE_SERVICES_ANDROID: './google-services.json',
  GOOGLE_SERVICES_IOS: './GoogleService-Info.plist',
  MAP_CLIENT_ID: 'map-key',
  MAP_REPOSITORY: 'https://map.example/android',
};

/** The files that the settings name, with as little as the generator reads of them. */
const releaseFiles = () => ({
  'certificate.pem': certificate(),
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict/></plist>',
});

/**
 * Makes a new key pair and certificate on each call, valid for 365 days from now, so that it
 * cannot run out between two runs.
 */
function certificate() {
  const year = 365 * 24 * 3600 * 1000;
  return convertCertificateToCertificatePEM(
    generateSelfSignedCodeSigningCertificate({
      keyPair: generateKeyPair(),
      validityNotBefore: new Date(),
      validityNotAfter: new Date(Date.now() + year),
      commonName: 'test',
    }),
  );
}

/** Generates the Android and iOS projects beside the source, and looks at them. */
async function generate(settings, files, expected) {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
    // The target has to be absolute, as a relative one would be looked up from the temporary
    // folder.
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
    const { code, output } = await run('expo', ['prebuild', '--no-install'], {
      cwd: folder,
      env: { ...process.env, ...localEnv(), CI: '1', ...settings },
    });
    if (code !== 0) return { code, output };
    // A text that is not found gives a line such as "ios/app/Info.plist: no remote-notification".
    // A file that was not generated at all makes the read throw, which the catch below turns into
    // code 1.
    const missing = Object.entries(expected).flatMap(([file, texts]) => {
      const content = readFileSync(join(folder, file), 'utf8');
      return texts.filter((text) => !content.includes(text)).map((text) => `${file}: no ${text}`);
    });
    return { code: missing.length ? 1 : 0, output: missing.join('\n') };
  } catch (error) {
    // As a result instead of a rejection, a failure lets `nativeProjects` wait for the other
    // round, too.
    return { code: 1, output: String(error) };
  } finally {
    // This removes the link to node_modules, not what it points to.
    rmSync(folder, { recursive: true, force: true });
  }
}

/** The native projects of a release, and those of a build without any settings. */
export async function nativeProjects() {
  const results = await Promise.all([
    generate(releaseSettings, releaseFiles(), released),
    generate({}, {}, always),
  ]);
  // When both rounds fail, the output of the release is the one reported.
  return results.find(({ code }) => code !== 0) ?? results[0];
}
