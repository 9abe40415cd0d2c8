/*
 * Offers a checkbox for showing analytics events in a toast and keeps the choice in the key-value
 * storage. The stored choice is read on mount; a change is written and shown at once, without
 * waiting for the storage.
 */
import { useEffect, useState } from 'react';

import {
  LOG_EVENTS_DISABLED,
  LOG_EVENTS_ENABLED,
  LOG_EVENTS_KEY,
} from '@/analytics/debugToast/logEvents';
import { emitToast as toast } from '@/core/toastChannel';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { keyValue } from '@/platform/keyValue';

import { Section } from './Section';

const TOAST_DURATION = 3000;

export function AnalyticsEventsCheckbox() {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    // Only the exact enabled value ticks the box. With another value, none at all or a failed read
    // it stays unticked.
    keyValue.getItem(LOG_EVENTS_KEY).then(
      (value) => setIsShown(value === LOG_EVENTS_ENABLED),
      () => undefined,
    );
  }, []);

  function change(willShow: boolean) {
    keyValue
      .setItem(LOG_EVENTS_KEY, willShow ? LOG_EVENTS_ENABLED : LOG_EVENTS_DISABLED)
      .catch(() => undefined);
    if (willShow) {
      const message = 'Analytic events toast ENABLED';
      toast({ message, type: 'success', duration: TOAST_DURATION });
    }
    setIsShown(willShow);
  }

  return (
    <Section
      title="Analytics"
      description="Enable this option to show analytics events in a toast while navigating the app"
    >
      <QvCheckboxField label="Show analytics events" isChecked={isShown} onChange={change} />
    </Section>
  );
}
