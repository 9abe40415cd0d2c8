/*
 * Shows the calendar's grid, or a page with a retry when loading failed. The outer view measures
 * its own width and hands it to useTimeline; the grid is mounted once that width comes back above
 * zero.
 */
import { View } from 'react-native';

import { FailedPage } from '@/components/fetched/FailedPage';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { TimelineCalendarFrame } from './TimelineCalendarFrame';
import { useSwipes } from './useSwipes';
import { useTimeline } from './useTimeline';

interface TimelineProps {
  /** The header's refresh is under way. */
  isRefreshing: boolean;
}

function TimelineCalendarView({ isRefreshing }: TimelineProps) {
  // The frame's key joins view mode and width, so a change from day-390 to day-844 mounts a new
  // grid instead of resizing the old one.
  const { setCalendarWidth, onSwipe, failure, refresh, frame } = useTimeline();
  const area = useSwipes(onSwipe);
  return (
    <View
      ref={area}
      style={{ flex: 1 }}
      onLayout={({ nativeEvent }) => setCalendarWidth(nativeEvent.layout.width)}
      testID="timeline"
    >
      {Boolean(failure) && <FailedPage failure={failure} onRetry={refresh} />}
      {!failure && frame.calendarWidth > 0 && (
        <TimelineCalendarFrame
          key={`${frame.viewMode}-${frame.calendarWidth}`}
          {...frame}
          loading={frame.loading || isRefreshing}
        />
      )}
    </View>
  );
}

/** Built anew for another doctor, so that nothing of the last one stays on the grid. */
export const Timeline = (props: TimelineProps) => (
  <TimelineCalendarView key={useGetDoctor().doctorId} {...props} />
);
