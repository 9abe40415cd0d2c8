export { getTestID } from '@/design-system/utilities';
