/*
 * Lists, counts, marks and deletes the alerts of the doctor for whom the caller acts. The unread
 * count is the sum of a stored number and the unread records, so reading an alert or clearing the
 * list also sets that number to zero.
 */
import { toUtc } from '../data/time';
import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { actingDoctor } from './profile';

/**
 * Newest first, and filtered by owner, so the routes that change many alerts leave those of other
 * users alone.
 */
const alertsOf = (call: Call) =>
  Object.values(call.data.alerts)
    .filter(({ userId }) => userId === actingDoctor(call))
    .sort((a, b) => (a.createdAt > b.createdAt ? -1 : 1));

function alertFor(call: Call) {
  const alert = find(call.data.alerts, call.params.id, 'Alert');
  if (alert.userId !== actingDoctor(call)) throw notAllowed();
  return alert;
}

export const alertRoutes: Routes = {
  'GET /api/alerts': (call) =>
    alertsOf(call).map((alert) => ({ ...alert, createdAt: toUtc(alert.createdAt) })),
  'GET /api/alerts/unread/count': (call) =>
    call.data.unreadAlerts + alertsOf(call).filter(({ readed }) => !readed).length,
  /** Whoever has read one has also seen those below it. */
  'POST /api/alerts/{id}/read': (call) => {
    const { createdAt } = alertFor(call);
    for (const alert of alertsOf(call)) {
      // Includes the chosen alert itself and others of the same moment; newer ones stay unread.
      if (alert.createdAt <= createdAt) alert.readed = true;
    }
    call.data.unreadAlerts = 0;
  },
  'DELETE /api/alerts/{id}': (call) => {
    // The owner is checked before the deletion, as alertFor throws for an alert of someone else.
    delete call.data.alerts[alertFor(call).id];
  },
  'DELETE /api/alerts': (call) => {
    for (const { id } of alertsOf(call)) delete call.data.alerts[id];
    call.data.unreadAlerts = 0;
  },
};
