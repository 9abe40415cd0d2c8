/*
 * Fills the footer with a single offer: the action found by the hook if there is one, else the
 * choice of a message template. Both hooks run on each draw, whichever offer wins.
 */
import { Footer } from '@/components/footer/Footer';
import { QvButton } from '@/design-system/QvButton';
import { SelectMessageTemplate } from '@/features/templates/shared/SelectMessageTemplate';
import { useShowSendMessage } from '@/features/templates/shared/useShowSendMessage';

import { type FooterActionInput, useFooterAction } from './useFooterAction';

/** The one action that fits the visit best, else a message to the patient. */
export function AppointmentFooter(props: FooterActionInput) {
  const { appointment } = props;
  const action = useFooterAction(props);
  const canBeWrittenTo = useShowSendMessage(appointment.patient);
  // Leaves out the footer as a whole, which would otherwise stand empty when there is neither an
  // action nor a way to write.
  if (!action && !canBeWrittenTo) return null;
  return (
    <Footer>
      {action ? (
        <QvButton
          variant="primary"
          iconLeft={action.icon}
          isLoading={action.isLoading}
          onPress={action.onPress}
          testID={action.testID}
        >
          {action.text}
        </QvButton>
      ) : (
        <SelectMessageTemplate appointment={appointment} testID="select-message-template" />
      )}
    </Footer>
  );
}
