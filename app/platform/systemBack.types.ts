/** The app's screens, as steps that lead back to the first one. */
export interface Screens {
  countSteps: () => number;
  goBack: () => void;
  onChange: (listener: () => void) => () => void;
}
