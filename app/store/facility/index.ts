export * as queries from './queries';
export { useFacilityPermissions } from './useFacilityPermissions';
