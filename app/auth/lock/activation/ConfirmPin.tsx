/*
 * Joins useConfirmPin, which decides what a repeated PIN leads to, with the screen asking for it.
 */
import { RepeatPinScreen } from '../RepeatPinScreen';
import type { PinConfirmation, RouteWith } from './params';
import { useConfirmPin } from './useConfirmPin';

export function ConfirmPin({ route }: RouteWith<PinConfirmation>) {
  return <RepeatPinScreen {...useConfirmPin(route.params)} testID="confirm-pin" />;
}
