/*
 * Names the introductory and promotional screens and types what they are opened with; only the
 * tutorial takes anything, namely its steps and callbacks.
 */
import type { ComponentType } from 'react';

import type { NoParams } from '../params';

export const SCREEN_KEY_ON_BOARDING = 'OnBoarding';
export const TUTORIAL_SCREEN_KEY = 'tutorial';
export const SCREEN_KEY_REFERRAL_PROGRAM = 'referralProgramScreen';
export const QV_WRAPPED_STORIES_SCREEN_KEY = 'qvWrappedStories';

export interface TutorialStep {
  title: string;
  description: string;
  /**
   * The component itself, not an element: whoever draws the step sets the size, as texts.
   */
  ImageSVG: ComponentType<{ width: string; height: string }>;
  /** Of the last step's button, which runs `onPress` once the tutorial has closed. */
  buttonText?: string;
  onPress?: () => void;
}

export interface GrowthScreens {
  [SCREEN_KEY_ON_BOARDING]: NoParams;
  /**
   * `steps` is required, so even an empty tutorial is opened with `{ steps: [] }`.
   */
  [TUTORIAL_SCREEN_KEY]: { steps: TutorialStep[]; onClose?: (position: number) => void };
  [SCREEN_KEY_REFERRAL_PROGRAM]: NoParams;
  [QV_WRAPPED_STORIES_SCREEN_KEY]: NoParams;
}
