import type { DateBounds, PickerMode } from './pickedDates';

export interface PickerProps extends DateBounds {
  isVisible: boolean;
  /** Where the picker starts; now when there is none. */
  date?: Date;
  mode: PickerMode;
  /** How iPhones and iPads draw it. */
  display?: 'inline' | 'spinner' | 'compact';
  /** Of the names and the clock on iPhones and iPads; the app's own culture when there is none. */
  locale?: string;
  cancelText: string;
  confirmText: string;
  /** Gets the whole date-time, with only the picked part changed. */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
