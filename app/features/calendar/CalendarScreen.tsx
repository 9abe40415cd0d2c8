/*
 * Lays out the calendar: a header, the add button and either the agenda list or the timeline, with
 * a drawer that slides over them. useCalendarScreen supplies the mode and the refresh; the
 * drawer's state lives here. One flag says whether the drawer should be open, the other whether
 * any of it may be visible, and its content exists while either holds.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';

import { lazyPart, lazyScreen } from '@/components/loading/lazyScreen';
import { palette } from '@/design-system/palette';
import { useSystemBack } from '@/design-system/useSystemBack';

import { Agenda } from './agenda/Agenda';
import { CalendarHeader } from './header/CalendarHeader';
import { useCalendarScreen } from './useCalendarScreen';

/**
 * These parts are loaded on demand; the agenda and the header are imported directly.
 */
const DrawerContent = lazyPart(async () => (await import('./drawer/DrawerContent')).DrawerContent);
const AddButton = lazyPart(async () => (await import('./events/addButton/AddButton')).AddButton);
const Timeline = lazyScreen(async () => (await import('./timeline/Timeline')).Timeline);

/**
 * A window 390 wide gets a drawer of 351, while one of 820 stops at 400 instead of 738.
 */
const DRAWER_SHARE = 0.9;
/** On a tablet the rest of the calendar stays in view. */
const MAX_DRAWER_WIDTH = 400;

export function CalendarScreen() {
  const { isList, isAllEvents, isRefreshing, refresh } = useCalendarScreen();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  // Only what is on screen is built, and what has slid out goes.
  const [isDrawerInView, setIsDrawerInView] = useState(false);
  const { width } = useWindowDimensions();
  const closeDrawer = () => setIsDrawerOpen(false);
  // While the drawer is open, the system's back closes it.
  useSystemBack(isDrawerOpen, closeDrawer);

  // A drag builds the content at its start, before open changes. On closing, open turns false at
  // once but the content stays until the transition ends, so the drawer doesn't slide out empty.
  return (
    <Drawer
      open={isDrawerOpen}
      onOpen={() => setIsDrawerOpen(true)}
      onClose={closeDrawer}
      onGestureStart={() => setIsDrawerInView(true)}
      onTransitionStart={(isClosing) => !isClosing && setIsDrawerInView(true)}
      onTransitionEnd={(isClosing) => setIsDrawerInView(!isClosing)}
      drawerStyle={{ width: Math.min(width * DRAWER_SHARE, MAX_DRAWER_WIDTH) }}
      renderDrawerContent={() =>
        (isDrawerOpen || isDrawerInView) && <DrawerContent closeDrawer={closeDrawer} />
      }
    >
      <View style={styles.screen} testID="calendar-screen">
        <CalendarHeader onPressLeftButton={() => setIsDrawerOpen(true)} onRefresh={refresh} />
        {/* By keyboard nobody would get past the days, which never end. */}
        <AddButton />
        {isList ? (
          <Agenda isLoading={isRefreshing} showAllEvents={isAllEvents} />
        ) : (
          <Timeline isRefreshing={isRefreshing} />
        )}
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
