export async function canOpenLink(url: string): Promise<boolean> {
  return URL.canParse(url);
}

/** Pages open beside the app; mail, phone and message links go to their own programs. */
export async function openLink(url: string): Promise<void> {
  if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
  else window.location.assign(url);
}

/** The page's own address is the link that opened the app. It is used up: a reload opens nothing again. */
export async function getInitialLink(): Promise<string | null> {
  const { href } = window.location;
  history.replaceState(history.state, '', '/');
  return href;
}

/** Following a link loads the page anew, so none arrives while the app runs. */
export function onLink(_listener: (url: string) => void): () => void {
  return () => undefined;
}

export const hasAppSettings = false;

/** Pages can't open the browser's settings. */
export async function openAppSettings(): Promise<void> {}
