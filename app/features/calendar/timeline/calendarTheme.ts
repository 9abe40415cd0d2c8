/*
 * Builds the look of the calendar grid from the app's palette: colours, fonts, the circles behind
 * the day numbers and the least height of an event. The view mode changes the size of the day
 * names and nothing else. The hour width isn't part of the theme; the keyboard handling reads it
 * to know where the hours end and the days begin.
 */
import type { DeepPartial, ThemeConfigs } from '@howljs/calendar-kit';

import { palette } from '@/design-system/palette';

import { VIEW_MODES, type ViewMode } from '../shared/constants';

/** However short an event, its title can be read and pressed. */
export const MINIMUM_EVENT_HEIGHT = 28;
/** No more than the hours need: a phone has seven days beside them. */
export const HOUR_WIDTH = 48;

/**
 * The radius is half of each side: change one and the circle needs the others changed too.
 */
const numberCircle = { width: 32, height: 32, borderRadius: 16 };

export function getCalendarTheme(viewMode: ViewMode): DeepPartial<ThemeConfigs> {
  const dayName = {
    fontFamily: 'Roboto',
    fontSize: viewMode === VIEW_MODES.DAY ? 16 : 12,
    color: palette.gray900,
  };
  const dayNumber = { fontFamily: 'Roboto-Medium', fontSize: 14 };
  return {
    colors: {
      primary: palette.blueDark,
      background: palette.white,
      border: palette.gray300,
      text: palette.gray900,
      surface: palette.gray100,
    },
    textStyle: { fontFamily: 'Roboto' },
    hourTextStyle: { fontSize: 12, color: palette.gray600 },
    dayName,
    todayName: dayName,
    dayNumber: { ...dayNumber, color: palette.black },
    dayNumberContainer: { ...numberCircle, backgroundColor: palette.gray200 },
    todayNumber: { ...dayNumber, color: palette.white },
    todayNumberContainer: { ...numberCircle, backgroundColor: palette.blue },
    nowIndicatorColor: palette.blueDark,
    eventContainerStyle: { minHeight: MINIMUM_EVENT_HEIGHT },
  };
}
