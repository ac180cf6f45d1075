/**
 * Prepares the generated Android and iOS projects for push messages. Android gets a one-colour
 * icon and its tint; iOS gets the start of Firebase, the push entitlement and the background mode.
 * Each step takes the config and returns it with one more change registered, and the export chains
 * them with the messaging package's own plugin.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const {
  AndroidConfig,
  withAndroidColors,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
  withInfoPlist,
  withPlugins,
} = require('expo/config-plugins');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

/**
 * Used for the colour resource and again in the messaging plugin's options, so both change
 * together.
 */
const COLOR = '#14C8A8';

/** The brand's sign in one colour: Android fills whatever the tray's picture covers. */
const sign = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="32" android:viewportHeight="32">
  <path android:fillColor="#FFFFFF" android:pathData="M4.2 9.3c2.5-1.3 5.7-.2 6.8 2.4L16 23.8v5.5c-2.3 0-4.4-1.4-5.3-3.5L3.1 11.9c-.5-1-.1-2.1 1.1-2.6z"/>
  <path android:fillColor="#FFFFFF" android:pathData="M27.8 9.3c-2.5-1.3-5.7-.2-6.8 2.4L16 23.8v5.5c2.3 0 4.4-1.4 5.3-3.5l7.6-13.9c.5-1 .1-2.1-1.1-2.6z"/>
  <path android:fillColor="#FFFFFF" android:pathData="M11.4 7.4a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0z"/>
</vector>
`;

const withSign = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      // The name without its ending is what the messaging plugin gets as `notificationIcon`;
      // rename both together. An older file is overwritten.
      writeFileSync(join(folder, 'notification_icon.xml'), sign);
      return project;
    },
  ]);

const withSignColor = (config) =>
  withAndroidColors(config, (project) => {
    project.modResults = AndroidConfig.Colors.assignColorValue(project.modResults, {
      name: 'notification_icon_color',
      value: COLOR,
    });
    return project;
  });

/** The service's own plugin looks for a place that the generated project no longer has. */
const withStart = (config) =>
  withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    // A project that already starts Firebase stays as it is, so the call is not added a second
    // time.
    if (contents.includes('FirebaseApp.configure()')) return project;
    // Offset 0 puts the call just above the line that creates the React Native delegate, so
    // Firebase is configured before it.
    project.modResults.contents = mergeContents({
      tag: 'push-start',
      src: contents,
      newSrc: '    FirebaseApp.configure()',
      anchor: /let delegate = ReactNativeDelegate\(\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return project;
  });

const withRight = (config) =>
  withEntitlementsPlist(config, (project) => {
    // Signing for the store turns it into "production".
    project.modResults['aps-environment'] = 'development';
    return project;
  });

const withBackground = (config) =>
  withInfoPlist(config, (project) => {
    // A missing list gives an empty set, and a mode already there is not doubled: `audio` becomes
    // `audio`, `remote-notification`, however often this runs.
    const modes = new Set(project.modResults.UIBackgroundModes);
    project.modResults.UIBackgroundModes = [...modes.add('remote-notification')];
    return project;
  });

/** What push messages need of the generated projects. */
module.exports = (config) =>
  withPlugins(config, [
    withSign,
    withSignColor,
    withStart,
    withRight,
    withBackground,
    [
      '@react-native-firebase/messaging',
      { android: { notificationIcon: 'notification_icon', notificationColor: COLOR } },
    ],
  ]);
