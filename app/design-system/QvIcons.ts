/*
 * Offers the icon names as a table, a type and a list.
 */
import { QvIcons } from './icons/names';

export { QvIcons };

export type QvIconName = (typeof QvIcons)[keyof typeof QvIcons];

export function getIconNames(): QvIconName[] {
  return Object.values(QvIcons);
}
