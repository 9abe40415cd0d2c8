/*
 * Lets the user pick how an online visit is held, from the channels that getOfferedChannels gives
 * for the schedule and the patient's phone. A pick by hand goes through write, while the hook
 * below uses propose to replace a channel that isn't offered. A schedule that isn't virtual draws
 * nothing, and a virtual one without channels draws NoChannel, which leads to the schedule's
 * details.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCHEDULE_ADDRESS_DETAILS } from '@/navigation/screens/schedules';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { getOfferedChannels } from '../../channels';
import { AlertMessage } from '../AlertMessage';
import { useAppointmentValues } from '../useAppointmentValues';
import { VideoInfo } from './VideoInfo';

/** How an online visit is held; nothing for one in a place. */
export function ChannelField({ schedule }: { schedule?: ScheduleForBooking }) {
  const { communicationChannelId, isEditing, scheduleId, patient, write, propose } =
    useAppointmentValues('communicationChannelId', 'isEditing', 'scheduleId', 'patient');
  // State without a setter keeps the values of the first render, so later edits of the form can't
  // change what counts as before.
  const [before] = useState({ scheduleId, communicationChannelId });
  // Becomes true again when the user returns to the first schedule, and the visit's old channel is
  // then passed as its own once more.
  const isAsBefore = isEditing && scheduleId === before.scheduleId;
  const channels = getOfferedChannels({
    schedule,
    patientPhone: patient?.phone,
    ownChannel: isAsBefore ? before.communicationChannelId : undefined,
  });
  const [first] = channels;
  const isOffered = channels.some(({ id }) => id === communicationChannelId);

  // The key is text on purpose of comparison: channels may be a new array at each render, but
  // equal ids give equal text. It includes the current channel, so a change of that alone is
  // checked too.
  useOnChange(`${schedule?.id} ${channels.map(({ id }) => id)} ${communicationChannelId}`, () => {
    // Nobody agreed to hold an existing visit in another way.
    const usual = isAsBefore ? before.communicationChannelId : first?.id;
    // With nothing offered and no earlier channel, usual is undefined and the form keeps its
    // value.
    if (usual && !isOffered) propose({ communicationChannelId: usual });
  });

  if (!schedule?.isVirtual) return null;
  if (!first) return <NoChannel scheduleId={schedule.id} />;
  return (
    <>
      <FormRow testID="length">
        <Select
          label={loc.t('app_online_consultation_settings_main_title_singular_channel')}
          data={channels.map(({ id, name, icon }) => ({ id: id as number, title: name, icon }))}
          value={communicationChannelId}
          itemLabelField="title"
          renderValue={SelectValueItem}
          onChange={(id) => write({ communicationChannelId: id })}
        />
      </FormRow>
      {communicationChannelId === CHANNEL_MAPPING_KEYS.video && <VideoInfo />}
    </>
  );
}

function NoChannel({ scheduleId }: { scheduleId: number }) {
  // The common start of four translation keys, which end in _descr, _cta, _or and _or_switch.
  const text = 'create_appointment_modal_online_consultation_alert_select_channels';
  return (
    <FormRow>
      <AlertMessage
        title={loc.t(`${text}_descr`)}
        buttonText={loc.t(`${text}_cta`)}
        onPressButton={() => openScreenWithPush(SCHEDULE_ADDRESS_DETAILS, { scheduleId })}
      />
      <View>
        {([`${text}_or`, `${text}_or_switch`] as const).map((key) => (
          <QvText key={key} type={textTypes.body.smallRegular} color="gray600" align="center">
            {loc.t(key)}
          </QvText>
        ))}
      </View>
    </FormRow>
  );
}
