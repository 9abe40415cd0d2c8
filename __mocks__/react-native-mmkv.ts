/** The package's own stand-in, without the native module that it loads first. */
export { createMockMMKV as createMMKV } from 'react-native-mmkv/lib/createMMKV/createMockMMKV';
