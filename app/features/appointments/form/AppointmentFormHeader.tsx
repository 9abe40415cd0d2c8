/*
 * Draws the bar at the top of the appointment form, with a title that depends on whether a visit
 * is edited or new, a back press that pops the screen, and the caller's children as its right
 * side.
 */
import type { ReactNode } from 'react';

import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

interface AppointmentFormHeaderProps {
  isEditing: boolean;
  /** Saves the form. */
  children: ReactNode;
}

export const AppointmentFormHeader = ({ isEditing, children }: AppointmentFormHeaderProps) => (
  <QvHeader
    size="md"
    align="left"
    safeArea
    onGoBack={popScreen}
    renderContent={
      <QvText type={textTypes.heading.h3SemiBold} numberOfLines={1} accessibilityRole="header">
        {loc.t(isEditing ? 'edit_event_mobile' : 'new_event_mobile')}
      </QvText>
    }
    renderRight={children}
    testId="AppointmentFormHeader"
  />
);
