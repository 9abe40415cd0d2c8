/** The API environments; their values travel in the "x-environment" header. */
export const ENVIRONMENT = {
  candidate: 'candidate',
  production: 'production',
  testVorta: 'testVorta',
} as const;

/** Texts that stand where a host belongs until the request is sent. */
export const defaultSSOEndpointUri = 'sso-endpoint';
export const defaultStatsEndpointUri = 'app-statistics';
export const defaultPackageAppEndpointUri = 'package-app-endpoint';
export const defaultMarketplaceEndpointUri = 'marketplace-endpoint';
export const defaultMarketplaceGraphQLEndpointUri = 'marketplace-graphql-endpoint';
export const defaultPatientRequestEndpointUri = 'patient-request-endpoint';
