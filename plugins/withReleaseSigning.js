const { withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');
const changeCode = require('./changeCode');

const CONFIGS = '    signingConfigs {\n';
const releaseConfig = `${CONFIGS}        release {
            storeFile file(findProperty('release.storeFile'))
            storePassword findProperty('release.storePassword')
            keyAlias findProperty('release.keyAlias')
            keyPassword findProperty('release.keyPassword')
        }
`;

const ADVICE = 'docs/signed-apk-android.\n            signingConfig signingConfigs.';

const escapeCharacter = (character) =>
  `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Signs Android's releases with the owner's key, whose secrets the project then keeps. */
module.exports = (config, key) => {
  const withConfig = withAppBuildGradle(config, (project) =>
    changeCode(
      changeCode(project, CONFIGS, releaseConfig),
      `${ADVICE}debug\n`,
      `${ADVICE}release\n`,
    ),
  );
  return withGradleProperties(withConfig, (project) => {
    for (const [name, text] of Object.entries(key)) {
      // Java reads the file as Latin-1, and drops a blank at the start.
      const value = text.replace(/[^!-~]|\\/g, escapeCharacter);
      project.modResults.push({ type: 'property', key: `release.${name}`, value });
    }
    return project;
  });
};
