/** Names the over-the-air update that runs, or is empty for the build as it was installed. */
export function getInstalledUpdateLabel(): string {
  const { isEmbeddedLaunch, updateId }: typeof import('expo-updates') = require('expo-updates');
  return updateId && !isEmbeddedLaunch ? `-${updateId.slice(0, 8)}` : '';
}
