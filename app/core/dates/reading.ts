import { type DateInput, dayjs } from './dayjs';

/** 0 for Sunday to 6 for Saturday. */
export const numberDay = (date: DateInput) => dayjs(date).day();

/** 1 for Monday to 7 for Sunday. */
export const getIsoWeek = (date: DateInput) => dayjs(date).day() || 7;

export const countMinutes = (a: DateInput, b: DateInput) => dayjs(b).diff(a, 'minute');
export const countYears = (date: DateInput) => dayjs().diff(date, 'year');
