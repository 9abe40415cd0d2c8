/** The service's code is only read once someone is signed in. */
const service = (): typeof import('expo-notifications') => require('expo-notifications');

/** What the server sends this installation's messages to: on Android, Firebase's own token. */
export const getPushToken = async (): Promise<string> =>
  String((await service().getDevicePushTokenAsync()).data);

export function onPushTokenChange(listener: (token: string) => void): () => void {
  const subscription = service().addPushTokenListener(({ data }) => listener(String(data)));
  return () => subscription.remove();
}
