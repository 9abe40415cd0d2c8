import dayjs from 'dayjs';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { QvText } from '@/design-system';
import { hideBootSplash } from '@/shell/bootSplashState';
import { useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

import { GET_SLOTS_AGENDA } from './requests/queries';

const DATE_TIME = 'YYYY-MM-DDTHH:mm:ss';

function useTodaysAppointments() {
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const today = dayjs();
  const { data, error } = useQuery(GET_SLOTS_AGENDA, {
    fetchPolicy: 'no-cache',
    skip: !profile,
    variables: {
      input: {
        from: today.startOf('day').format(DATE_TIME),
        to: today.endOf('day').format(DATE_TIME),
        doctorId: profile?.hostId ?? profile?.id ?? 0,
        schedules: [],
        onlyBusySlots: true,
      },
    },
  });
  const appointments = data?.slotsAgenda?.items?.filter((item) => item.type === 'appointment');
  return { appointments, error };
}

export function CalendarScreen() {
  const { appointments = [], error } = useTodaysAppointments();
  useEffect(hideBootSplash, []);

  return (
    <ScrollView contentContainerStyle={{ padding: 16 }} testID="calendar-screen">
      {error && <QvText>{error.message}</QvText>}
      {appointments.map(({ id, start, patient, service }) => (
        <View key={id} style={{ paddingVertical: 8 }} testID="agenda-appointment">
          <QvText>{`${dayjs(start).format('HH:mm')} ${patient?.firstName} ${patient?.lastName}`}</QvText>
          <QvText>{service?.name}</QvText>
        </View>
      ))}
    </ScrollView>
  );
}
