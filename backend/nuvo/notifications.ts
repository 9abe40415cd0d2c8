/*
 * Keeps the devices registered for push messages and the notification settings of the signed-in
 * account. Devices lie in `data.devices` under their own id, settings on the account itself, and
 * both are changed in place.
 */
import { fields, flag, text } from '../http/checks';
import { badRequest, notFound } from '../http/refusal';
import type { Routes } from '../http/router';

export const notificationRoutes: Routes = {
  'POST /api/v2/pushregister': ({ data, account, body }) => {
    const given = fields(body, 'deviceId', 'pushNotificationsEnabled');
    const deviceId = text(given.deviceId, 'deviceId');
    const isEnabled = flag(given.pushNotificationsEnabled, 'pushNotificationsEnabled');
    // Keyed by device: registering the same id again replaces the entry, which then carries the
    // email of the latest account.
    data.devices[deviceId] = {
      email: account.email,
      deviceId,
      deviceName: String(given.deviceName ?? ''),
      pushNotificationsEnabled: isEnabled,
    };
    return { deviceId, pushNotificationsEnabled: isEnabled };
  },
  'DELETE /api/v2/pushregister/{id}': ({ data, params }) => {
    if (!data.devices[params.id ?? '']) throw notFound('Device');
    delete data.devices[params.id ?? ''];
  },

  'GET /api/notificationSettings': ({ account }) => account.notifications,
  'PUT /api/notificationSettings/{id}': ({ account, params, body }) => {
    if (String(account.notifications.id) !== params.id) throw notFound('Settings');
    const given = fields(body);
    for (const [key, value] of Object.entries(account.notifications)) {
      // The stored settings decide what is read: `id` stays, a setting left out keeps its value,
      // and keys unknown to the account are ignored.
      if (key === 'id' || given[key] === undefined) continue;
      if (typeof value !== typeof given[key]) throw badRequest(`${key} has the wrong type`);
      account.notifications[key] = given[key];
    }
  },
};
