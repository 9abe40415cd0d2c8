/**
 * Brings a user type to a number and looks it up in fixed groups of codes. The groups overlap, so
 * an account can pass several checks: 4 passes both as doctor or secretary and as secretary.
 */
const USER_TYPE_CODES = {
  None: 0,
  Doctor: 1,
  Patient: 2,
  MedicalCenter: 3,
  Secretary: 4,
  FakeSecretary: 5,
  SecretaryMedicalCenter: 6,
  Server: 7,
} as const;

type Code = number | string | null | undefined;

/** The server sends a user type as a number or as text. */
export const toUserTypeCode = (code: Code) =>
  typeof code === 'string' ? Number.parseInt(code, 10) : (code ?? Number.NaN);

/**
 * Null and text that doesn't start with a number become NaN, which is in none of the groups below,
 * so every check answers false. Text such as ' 3 x' still counts as 3.
 */
const isOneOf =
  (...members: number[]) =>
  (code: Code) =>
    members.includes(toUserTypeCode(code));

const { Doctor, MedicalCenter, Secretary, FakeSecretary, SecretaryMedicalCenter } = USER_TYPE_CODES;

export const isClinicUserTypeCode = isOneOf(SecretaryMedicalCenter, MedicalCenter);
export const isDoctorOrSecretaryUserTypeCode = isOneOf(Doctor, Secretary);
export const isSecretaryUserTypeCode = isOneOf(Secretary, SecretaryMedicalCenter, FakeSecretary);
export const isDoctorOrMedicalCenterUserTypeCode = isOneOf(Doctor, MedicalCenter);
export const isIndividualDoctor = isOneOf(Doctor);
