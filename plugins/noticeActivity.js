const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
} = require('expo/config-plugins');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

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
};

const notice = {
  action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
  // A tapped notice asks for this category first, the icon on the home screen never.
  category: [{ $: { 'android:name': 'android.intent.category.INFO' } }],
};
const isLink = ({ action }) =>
  action.some(({ $ }) => $['android:name'] === 'android.intent.action.VIEW');

const withEntry = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const filters = main['intent-filter'];
    main['intent-filter'] = filters.filter((filter) => !isLink(filter));
    application.activity = [
      ...application.activity.filter(({ $ }) => $['android:name'] !== entry.$['android:name']),
      { ...entry, 'intent-filter': [notice, ...filters.filter(isLink)] },
    ];
    return project;
  });

/** The window hands its first link to the scripts, and again whenever it is made anew. */
const onCreate = `
    val isFromRecents =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent.data = null`;

/** While the scripts are starting, nobody hears of a new one yet: they look here. */
const onNewIntent = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

const withNewLinks = (config) =>
  withMainActivity(config, (project) => {
    const add = (tag, newSrc, anchor) => {
      const src = project.modResults.contents;
      const added = mergeContents({ tag, src, newSrc, anchor, offset: 0, comment: '//' });
      project.modResults.contents = added.contents;
    };
    add('old-links', onCreate, /super\.onCreate\(/);
    add('early-links', onNewIntent, /override fun onCreate\(/);
    return project;
  });

/**
 * Lets a tapped notice or link open what it leads to, also when the system has ended the app
 * meanwhile, and lets no link do so twice.
 */
module.exports = (config) => withEntry(withSource(withNewLinks(config)));
