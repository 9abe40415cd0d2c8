/*
 * Renders the quick assistance screen with a camera, permissions and photo library that always
 * succeed, takes a picture, then gives the same screen another token. The gallery must be empty at
 * once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, type Ref, useImperativeHandle } from 'react';

import { useOnMount } from '@/core/effects';
import type { CameraHandle } from '@/platform/CameraPreview';

import { modalStack } from '../../screens/modalStack';
import { declareScreens } from '../../screens/table';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Only a navigator can ask before it closes a screen.
jest.mock('@/navigation/leaving', () => ({ useLeaveQuestion: () => undefined }));
jest.mock('@/platform/cameraAccess', () => ({ requestCameraPermission: async () => true }));
jest.mock('@/platform/photoLibrary', () => ({
  requestPhotoPermission: async () => true,
  saveToPhotos: async () => undefined,
}));
jest.mock('@/platform/CameraPreview', () => ({
  get CameraPreview() {
    return MockCamera;
  },
}));

/**
 * Does the two things the screen needs from a camera: it offers `takePhoto` through the ref and
 * reports ready on mount, which enables the shutter.
 */
function MockCamera({ ref, onReady }: { ref: Ref<CameraHandle>; onReady: () => void }) {
  const photo = { uri: 'file:///wound.jpg', width: 3, height: 4 };
  useImperativeHandle(ref, () => ({ takePhoto: async () => photo }));
  useOnMount(onReady);
  return null;
}

/**
 * Takes the table's first entry, so the test depends on this screen staying first. Going through
 * the table also tests how the declared component treats a new token, not just the modal itself.
 */
const [declared] = declareScreens(modalStack);
const Screen = declared?.component as ComponentType<{ route: object }>;
const openedBy = (token: string) => <Screen route={{ params: { token, env: 'es' } }} />;

/** A busy machine takes its time. */
const LONG = { timeout: 40_000 };

test("the pictures taken for one patient's link don't stay for the next one's", async () => {
  render(openedBy('first'));
  // Until the camera is ready it takes no press.
  await waitFor(() => expect(screen.getByTestId('shutter')).toBeEnabled(), LONG);
  fireEvent.press(screen.getByTestId('shutter'));
  await screen.findByTestId('capture', {}, LONG);
  screen.rerender(openedBy('second'));
  // Looks without waiting: not even the first render for the second token may show the old
  // picture.
  expect(screen.queryByTestId('capture')).toBeNull();
});
