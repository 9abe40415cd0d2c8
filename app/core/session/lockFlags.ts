import { persistedAtom } from '@/core/persistedAtom';

const security = persistedAtom('securityEnabled', false);
const biometrics = persistedAtom('biometricEnabled', false);
const offer = persistedAtom('modalActivation', true);

/** Whether the app asks for a PIN when it starts. */
export const securityEnabledAtom = security.atom;
export const biometricEnabledAtom = biometrics.atom;

export const getIsSecurityEnabled = security.load;
export const getIsBiometricsEnabled = biometrics.load;
export const getShouldShowSecurityActivationModal = offer.load;

/** The setters act at once; their promise tells that the device has kept the flag. */
export const setIsSecurityEnabled = (flag = false) => security.save(flag);
export const setIsBiometricEnabled = (flag = false) => biometrics.save(flag);
export const setShouldShowSecurityActivationModal = (flag = false) => offer.save(flag);
