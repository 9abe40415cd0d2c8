/**
 * Both indices count into `options`, which includes the cancel title itself.
 */
export interface ChoiceListProps {
  visible: boolean;
  title?: string;
  message?: string;
  options: string[];
  cancelButtonIndex: number;
  /** -1 when no option is. */
  destructiveButtonIndex: number;
  onPress: (index: number) => void;
}
