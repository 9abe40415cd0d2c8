/**
 * The keys that the service may hold. The defaults tell what is usual; no read
 * applies them, so a key without a value is off or an empty object.
 */
const defaults = {
  showUpgradeWall: false,
  showGDPRconsent: false,
  showRatingPanel: false,
  showVirtualSecretary: true,
  hasUnleashFeatureTogglesEnabled: false,
  isOnlinePaymentAuto: false,
  isVideoSessionWebViewEnabled: true,
  isFeedbackEnabled: false,
  isLiveAgentEnabled: false,
  dataDogConfig: { isEnabled: false },
  hasPaymentsNoShowProtection: false,
  opinionsConfigurations: { isActivated: false, isNewFeature: false },
  canUseReferralProgram: false,
  isEditingAddressEnabled: true,
} as const;

type RemoteKey = keyof typeof defaults;

export type RemoteConfigEntry = { key: RemoteKey; defaultValue?: unknown };

export const FB_REMOTE_CONFIG_REGISTRY = Object.fromEntries(
  Object.entries(defaults).map(([key, defaultValue]) => [key, { key, defaultValue }]),
) as { [Key in RemoteKey]: { key: Key; defaultValue: (typeof defaults)[Key] } };
