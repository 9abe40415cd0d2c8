/*
 * Lets the user pay for the visit with a voucher of the patient, or with none. The form gives the
 * patient and the services, the query finds the vouchers for them, and listVouchers adds the
 * visit's own one and the "none" entry. A choice goes back to the form as three values that must
 * agree: the voucher, its id and its type.
 */
import { FailedPart, getFailed } from '@/components/fetched/FailedPart';
import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { loc } from '@/core/localisation';
import { useQuery } from '@/store';
import type { Voucher } from '@/store/appointments/editionTypes';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { GET_VOUCHERS_FOR_BOOKING } from '../requests';
import { useAppointmentValues } from '../useAppointmentValues';
import { listVouchers, NO_VOUCHER, type VoucherChoice } from './voucherChoices';

/** What the patient has paid in advance, where there is anything. */
export function VoucherField() {
  const { appointmentVoucher, voucher, patientId, services, write } = useAppointmentValues(
    'appointmentVoucher',
    'voucher',
    'patientId',
    'services',
  );
  // The setting is text, not a boolean. Where it is undefined, vouchers count as enabled.
  const { isVoucherEnabled = 'true' } = useGetDoctor().profile.userSettings ?? {};
  const isSkipped = !patientId || services.length === 0 || isVoucherEnabled !== 'true';
  const query = useQuery(GET_VOUCHERS_FOR_BOOKING, {
    variables: { input: { patientId: patientId ?? 0, serviceIds: services.map(({ id }) => id) } },
    skip: isSkipped,
  });
  const failed = getFailed(query);
  // The visit's own voucher is listed even when the query is skipped or has failed.
  const choices = listVouchers(appointmentVoucher, query.data?.vouchersForBooking ?? []);
  // A failure alone still draws the row, so that it can be seen.
  if (choices.length === 0 && !failed) return null;

  function choose(id: number) {
    const chosen = choices.find((choice) => choice.id === id);
    // The "none" entry is itself in choices, so finding a choice isn't enough: without the second
    // test its -1 would be written as a voucherId.
    const isNone = !chosen || id === NO_VOUCHER;
    write({
      voucher: isNone ? null : (chosen as Voucher),
      voucherId: isNone ? undefined : id,
      voucherTypeId: isNone ? undefined : chosen.voucherTypeId,
    });
  }

  return (
    <FormRow testID="voucher">
      {choices.length > 0 && (
        <Select<VoucherChoice>
          label={loc.t('vouchers_appointment_modal_title')}
          data={choices}
          value={voucher?.id ?? NO_VOUCHER}
          itemLabelField="title"
          renderValue={SelectValueItem}
          onChange={choose}
          testID="voucher-select"
        />
      )}
      {failed && <FailedPart name={loc.t('vouchers_appointment_modal_title')} {...failed} />}
    </FormRow>
  );
}
