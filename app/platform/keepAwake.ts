import { useKeepAwake } from 'expo-keep-awake';

/** For calls and recordings, which nobody touches: a phone that locks itself takes the microphone away. */
export const useLitScreen = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
