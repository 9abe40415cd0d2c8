const { withAndroidManifest } = require('expo/config-plugins');

const schemes = ['mailto', 'sms', 'tel', 'whatsapp'];

/** Android tells an app only about programs for the links that its manifest names. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const links = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent: links }];
    return project;
  });
