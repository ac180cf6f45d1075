const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// A keyboard that is put on or taken off changes the navigation.
const changes = ['fontScale', 'density', 'locale', 'layoutDirection', 'navigation'];

/** At such a change Android would make the app's window anew: all that was open or written is gone. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$;
    const known = main['android:configChanges'].split('|');
    main['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return project;
  });
