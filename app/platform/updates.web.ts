/** A browser always loads the version that its server offers. */
export function getInstalledUpdateLabel(): string {
  return '';
}
