/*
 * Carries out the client-only mutations: each resolver takes the mutation's arguments and writes
 * them to the local state through the query that selects the same fields.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import type { LocalState } from '@/core/localState/index';

import {
  GET_COUNTRY_CODE,
  GET_DOCTOR_ID,
  GET_HOST,
  GET_LATEST_APP_RATE_DATE,
  GET_TEST_PROPERTIES,
} from './queries';

const updateCountryCode: LocalResolver<Pick<LocalState, 'countryCode'>> = (
  _,
  { countryCode },
  context,
) => writeLocal(context, GET_COUNTRY_CODE, { countryCode });

/**
 * The three fields are written together, so a changed flag has to come with the current values of
 * the others.
 */
const updateTestProperties: LocalResolver<
  Pick<LocalState, 'isCandidate' | 'isTestVorta' | 'testVortaName'>
> = (_, { isCandidate, isTestVorta, testVortaName }, context) =>
  writeLocal(context, GET_TEST_PROPERTIES, { isCandidate, isTestVorta, testVortaName });

const updateDoctorId: LocalResolver<Pick<LocalState, 'doctorId'>> = (_, { doctorId }, context) =>
  writeLocal(context, GET_DOCTOR_ID, { doctorId });

const updateHost: LocalResolver<Pick<LocalState, 'kelvoraDoctorId' | 'userType'>> = (
  _,
  { kelvoraDoctorId, userType },
  context,
) => writeLocal(context, GET_HOST, { kelvoraDoctorId, userType });

/**
 * The argument `date` is kept as `latestAppRateDate`, so the arguments have a type of their own
 * here.
 */
const updateLatestAppRateDate: LocalResolver<{
  date: string;
  wasPositive: boolean;
  hasJustLoggedIn: boolean;
}> = (_, { date, wasPositive, hasJustLoggedIn }, context) =>
  writeLocal(context, GET_LATEST_APP_RATE_DATE, {
    latestAppRateDate: date,
    wasPositive,
    hasJustLoggedIn,
  });

/**
 * Apollo finds a local resolver by field name, so these keys must match the fields in the
 * mutations.
 */
export const mutationResolvers = {
  updateCountryCode,
  updateTestProperties,
  updateDoctorId,
  updateHost,
  updateLatestAppRateDate,
};
