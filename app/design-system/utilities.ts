/*
 * Small helpers for platform checks, string narrowing, typed object keys and test ids.
 */
import { Platform } from 'react-native';

export const isAndroid = Platform.OS === 'android';
export const isIOS = Platform.OS === 'ios';

export function isString(value: unknown): value is string {
  return typeof value === 'string';
}

/**
 * `Object.keys` is typed as plain strings; the cast lets callers index the table with the result.
 */
export function getKeys<T extends object>(table: T): (keyof T & string)[] {
  return Object.keys(table) as (keyof T & string)[];
}

export function getTestID(id: string) {
  return { testID: id, accessibilityLabel: id };
}
