const { withPodfile } = require('expo/config-plugins');
const { mergeContents } = require('@expo/config-plugins/build/utils/generateCode');

/**
 * The push packages are part of every build, with or without settings of their service. With static
 * frameworks they refuse to install unless their own dependencies come as pods, too. The id by which
 * ads know a phone stays out.
 */
module.exports = (config) =>
  withPodfile(config, (project) => {
    project.modResults.contents = mergeContents({
      tag: 'push-pods',
      src: project.modResults.contents,
      newSrc: '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true',
      anchor: /prepare_react_native_project!/,
      offset: 1,
      comment: '#',
    }).contents;
    return project;
  });
