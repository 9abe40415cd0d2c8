/** A user's type as the profile's `userType` names it. */
export const USER_TYPES = {
  DOCTOR: 'doctor',
  MEDICAL_CENTER: 'medicalcenter',
  SECRETARY: 'secretary',
  SECRETARY_MEDICAL_CENTER: 'secretarymedicalcenter',
} as const;

type UserType = (typeof USER_TYPES)[keyof typeof USER_TYPES];

/** Only asked about patients that belong to a medical centre. */
export const PERMISSION__DELETE_MEDICAL_CENTER_PATIENT: UserType[] = [USER_TYPES.MEDICAL_CENTER];
export const PERMISSION__EDIT_CREATE_EHR: UserType[] = [USER_TYPES.DOCTOR];
export const PERMISSION__VIEW_MEDICAL_BACKGROUND: UserType[] = [
  USER_TYPES.DOCTOR,
  USER_TYPES.MEDICAL_CENTER,
];
export const PERMISSION__JOIN_VIDEO_CALL: UserType[] = [USER_TYPES.DOCTOR];

/** `allowed` is one of the lists above, or a single user type. */
export const isUserTypePermissionGranted = (
  allowed: readonly string[] | string,
  userType?: string | null,
) => (typeof allowed === 'string' ? [allowed] : allowed).some((type) => type === userType);
