const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** Android's own dialogs, cursors and text handles take this colour. */
module.exports = (config, color) =>
  withAndroidStyles(config, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: color,
    });
    return project;
  });
