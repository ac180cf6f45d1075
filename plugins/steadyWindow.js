const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const changes = ['fontScale', 'density', 'locale', 'layoutDirection'];

/** Without them Android makes the app's window anew, and everything that was open or written is gone. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$;
    const known = main['android:configChanges'].split('|');
    main['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return project;
  });
