/** The apps that share the chat service. */
export const AppType = {
  DOCTOR_APP: 'DOCTOR_APP',
  PATIENT_APP: 'PATIENT_APP',
  SAAS: 'SAAS',
  MP: 'MP',
} as const;
export type AppType = (typeof AppType)[keyof typeof AppType];

const mobileApps: readonly AppType[] = [AppType.DOCTOR_APP, AppType.PATIENT_APP];

/** Lost connections, which phones have all the time and nobody can mend. */
const excluded = [
  { message: 'Connection is closed. Please reconnect', appTypes: mobileApps },
  { message: 'Command received no ack.', appTypes: mobileApps },
];

export function isExcludedChatError({ error, appType }: { error: unknown; appType: AppType }) {
  return (
    error instanceof Error &&
    excluded.some(
      ({ message, appTypes }) => error.message.includes(message) && appTypes.includes(appType),
    )
  );
}
