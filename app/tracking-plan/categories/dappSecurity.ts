/*
 * Declares the events of PIN and biometric protection in the doctors' app, including setting it
 * up, dismissing it, disabling it and recovering a PIN.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * The three set-up events, setBiometric, createPinButton and finishSecurityActivation, carry an
 * origin of modal or settings, so the two entry points can be compared. The other events have no
 * properties.
 */
export default {
  name: 'DAPP_SECURITY',
  description: "The security events of the doctors' app.",
  actions: {
    setBiometric: {
      name: 'set_biometric',
      properties: {
        origin: { type: 'string', values: ['modal', 'settings'] },
      },
      tools,
    },
    disableBiometric: { name: 'disable_biometric', tools },
    closeSecurityModal: { name: 'close_security_modal', tools },
    closeBiometric: { name: 'close_biometric', tools },
    disableSecurity: { name: 'disable_security', tools },
    resetPin: { name: 'reset_pin', tools },
    forgotPin: { name: 'forgot_pin', tools },
    createPinButton: {
      name: 'create_pin_button',
      properties: {
        origin: { type: 'string', values: ['modal', 'settings'] },
      },
      tools,
    },
    finishSecurityActivation: {
      name: 'finish_security_activation',
      properties: {
        origin: { type: 'string', values: ['modal', 'settings'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
