/*
 * Hands the PIN from the route's params to the hook, and what the hook returns to the screen that
 * asks again.
 */
import type { RouteWith } from '../activation/params';
import { RepeatPinScreen } from '../RepeatPinScreen';
import { useConfirmNewPin } from './useConfirmNewPin';

export function ConfirmNewPin({ route }: RouteWith<{ pin: string }>) {
  return <RepeatPinScreen {...useConfirmNewPin(route.params)} />;
}
