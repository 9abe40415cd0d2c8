/** In browsers gestures work anywhere, so the start needs nothing of their library. */
export { View as GestureRoot } from 'react-native';
