const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const NAME = 'NoticeActivity';
const source = readFileSync(join(__dirname, `${NAME}.kt`), 'utf8');

const withSource = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const main = await AndroidConfig.Paths.getMainActivityAsync(project.modRequest.projectRoot);
      const text = source.replace('package app', `package ${config.android.package}`);
      writeFileSync(join(dirname(main.path), `${NAME}.kt`), text);
      return project;
    },
  ]);

const entry = {
  $: {
    'android:name': `.${NAME}`,
    'android:exported': 'true',
    'android:excludeFromRecents': 'true',
    // In the app's own task it would wake the old window beneath it.
    'android:taskAffinity': '',
    'android:theme': '@android:style/Theme.NoDisplay',
  },
  'intent-filter': [
    {
      action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
      // A tapped notice asks for this category first, the icon on the home screen never.
      category: [{ $: { 'android:name': 'android.intent.category.INFO' } }],
    },
  ],
};

const withEntry = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.activity = [
      ...application.activity.filter(({ $ }) => $['android:name'] !== entry.$['android:name']),
      entry,
    ];
    return project;
  });

/** Lets a tapped notice open what it tells of, also when the system has ended the app meanwhile. */
module.exports = (config) => withEntry(withSource(config));
