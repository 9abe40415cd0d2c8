/*
 * Shows a visit in two steps: first an outline from what the caller already knows, then the
 * fetched visit with its rows and footer. Visit fetches the details and owns the cancelling state,
 * which it shares with the actions in the header. While a cancellation runs, the skeleton takes
 * the place of the content.
 */
import { useDeferredValue } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { palette } from '@/design-system/palette';
import { useFadeIn } from '@/design-system/useFadeIn';
import type {
  AppointmentScreens,
  SCREEN_KEY_APPOINTMENT_DETAILS,
} from '@/navigation/screens/appointments';

import { AppointmentActions } from './AppointmentActions';
import { AppointmentDetailsHeader } from './AppointmentDetailsHeader';
import { AppointmentRows } from './AppointmentRows';
import { AppointmentSkeleton } from './AppointmentSkeleton';
import { useCancelAppointment } from './cancelling/useCancelAppointment';
import { AppointmentFooter } from './footer/AppointmentFooter';
import { useAppointmentDetails } from './useAppointmentDetails';

type Params = AppointmentScreens[typeof SCREEN_KEY_APPOINTMENT_DETAILS];

/** One visit: who comes, what to know of it, and what can be done about it. */
export function AppointmentDetails(params: Params) {
  // To ask for the visit, and to draw all its rows, would hold up the picture that answers the press.
  const isPressAnswered = useDeferredValue(true, false);
  // The deferred value is false in the first render and true in one that React does afterwards at
  // low priority. Visit mounts only then, so its hooks start no request before the outline is
  // there.
  return isPressAnswered ? <Visit {...params} /> : <Outline known={params.known} />;
}

/**
 * Also serves Visit while it has no appointment, so the picture doesn't change between the two
 * steps.
 */
const Outline = ({ known }: Pick<Params, 'known'>) => (
  <View style={styles.screen}>
    <AppointmentDetailsHeader isWaiting start={known?.start} />
    <AppointmentSkeleton known={known} />
  </View>
);

function Visit({ appointmentId, known, episode, navigateToPatientDisabled = false }: Params) {
  const details = useAppointmentDetails(appointmentId);
  const { appointment, isRefetching, onRefetch } = details;
  // Called before the early return below, as hooks must be, so the status is undefined until the
  // visit has arrived.
  const cancelling = useCancelAppointment(appointment?.status);
  // Past this line the appointment is certain, which is why it is passed on by itself after the
  // spread of details.
  if (!appointment) return <Outline known={known} />;

  return (
    <View style={styles.screen}>
      <AppointmentDetailsHeader
        isWaiting={cancelling.isCancelling}
        start={appointment.start}
        actions={<AppointmentActions appointment={appointment} cancelling={cancelling} />}
      />
      {cancelling.isCancelling ? (
        <AppointmentSkeleton known={known} />
      ) : (
        <FadeInView isAtOnce={known !== undefined}>
          <StretchedScrollView
            loading={isRefetching}
            onRefresh={onRefetch}
            testID="appointment_details"
          >
            <ResponsiveContainer noPadding>
              <AppointmentRows
                {...details}
                appointment={appointment}
                episode={episode}
                navigateToPatientDisabled={navigateToPatientDisabled}
              />
            </ResponsiveContainer>
          </StretchedScrollView>
          <AppointmentFooter
            appointment={appointment}
            canUserJoinVideoCall={details.canUserJoinVideoCall}
            isRefetching={isRefetching}
          />
        </FadeInView>
      )}
    </View>
  );
}

interface FadeInViewProps {
  /** What is there already must not vanish first. */
  isAtOnce: boolean;
  children: React.ReactNode;
}

function FadeInView({ isAtOnce, children }: FadeInViewProps) {
  // Runs in both cases, since a hook can't be called conditionally; its value goes unused when
  // isAtOnce is true.
  const opacity = useFadeIn();
  // With known data the outline already showed part of the visit, so the opacity is left out and
  // the content replaces it at full strength. React Native ignores the false in the list of
  // styles.
  return <Animated.View style={[styles.fill, !isAtOnce && { opacity }]}>{children}</Animated.View>;
}

/**
 * fill passes the height of the screen on, so the scrolling rows and the footer share what the
 * header leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.gray100 },
  fill: { flex: 1 },
});
