const { withMainApplication } = require('expo/config-plugins');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

/**
 * The app has no dark looks: in a phone's dark mode Android would draw white texts on its pages.
 */
module.exports = (config) =>
  withMainApplication(config, (project) => {
    project.modResults.contents = mergeContents({
      tag: 'light-only',
      src: project.modResults.contents,
      newSrc:
        '    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(\n' +
        '      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents;
    return project;
  });
