/*
 * Shows toasts in two ways. The cards are drawn in place as plain components, one row of variants
 * for each emphasis. The buttons emit an event on the toast channel instead, and whatever listens
 * there shows the toast, so nothing is kept in state here.
 */
import { emitToast as toast } from '@/core/toastChannel';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvBaseToast } from '@/design-system/toast/QvBaseToast';

import { Sample } from '../Sample';

/**
 * Both lists of cards run over these types and may reuse them as keys, because React compares keys
 * only within one array.
 */
const types = ['info', 'success', 'warning', 'danger'] as const;
/**
 * Long enough to try how a message wraps beside an action.
 */
const long = 'The visit could not be saved. Check the connection and try again.';

export function Toasts() {
  return (
    <>
      <Sample title="Cards">
        {types.map((type) => (
          <QvBaseToast
            key={type}
            type={type}
            message={`A ${type} toast`}
            icon={QvIcons.ActionInfo}
          />
        ))}
        {types.map((type) => (
          <QvBaseToast key={type} type={type} emphasis="low" message={long} actionText="Close" />
        ))}
      </Sample>
      <Sample title="Shown by event" isRow>
        <QvButton onPress={() => toast({ message: 'The visit is saved', type: 'success' })}>
          Bottom
        </QvButton>
        <QvButton onPress={() => toast({ message: long, type: 'danger', actionText: 'Close' })}>
          With action
        </QvButton>
        <QvButton onPress={() => toast({ message: 'Stays until pressed', duration: 0 })}>
          Stays
        </QvButton>
        <QvButton onPress={() => toast({ message: 'From the top', placement: 'top' })}>
          Top
        </QvButton>
        <QvButton onPress={() => toast({ message: 'Back at the bottom', placement: 'bottom' })}>
          Bottom again
        </QvButton>
      </Sample>
    </>
  );
}
