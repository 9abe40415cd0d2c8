/*
 * Gives NotifyPatientModal the texts for moving a visit, with the new day and time in the title
 * when newDate is known and the text of the confirm button there when it isn't.
 */
import { format, LOCAL_TIME_FORMAT, LONG_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';

import {
  NotifyPatientModal,
  type NotifyPatientModalProps,
} from '../../confirmations/NotifyPatientModal';

/**
 * Leaves out the props that are fixed below, so callers can't set them, and description too, which
 * the modal then doesn't get from here.
 */
type RescheduleModalProps = Omit<
  NotifyPatientModalProps,
  'title' | 'description' | 'isLoading' | 'notifyPatientText' | 'confirmText' | 'cancelText'
> & { newDate?: Date | string };

/** Confirms that an existing visit moves to another time. */
export const RescheduleModal = ({ newDate, ...rest }: RescheduleModalProps) => (
  <NotifyPatientModal
    {...rest}
    isLoading={false}
    title={
      newDate
        ? loc.t('calendar_appointment_edition_modal_title', {
            day: format(newDate, LONG_DATE_FORMAT),
            time: format(newDate, LOCAL_TIME_FORMAT),
          })
        : loc.t('calendar_appointment_edition_modal_cta_change_appointment')
    }
    notifyPatientText={loc.t('calendar_appointment_edition_modal_checkbox_notify_patient')}
    confirmText={loc.t('calendar_appointment_edition_modal_cta_change_appointment')}
    cancelText={loc.t('close')}
  />
);
