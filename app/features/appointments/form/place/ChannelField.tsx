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
  const { communicationChannelId, patient, write, propose } = useAppointmentValues(
    'communicationChannelId',
    'patient',
  );
  const isVirtual = schedule?.isVirtual === true;
  const channels = isVirtual
    ? getOfferedChannels({ channelIds: schedule.channels, patientPhone: patient?.phone })
    : [];
  const [first] = channels;
  const isOffered = channels.some(({ id }) => id === communicationChannelId);

  useOnChange(`${schedule?.id} ${channels.map(({ id }) => id)} ${communicationChannelId}`, () => {
    if (first && !isOffered) propose({ communicationChannelId: first.id });
  });

  if (!isVirtual) return null;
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
