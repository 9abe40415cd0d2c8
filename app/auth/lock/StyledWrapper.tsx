/** The frame of every screen of the lock. */
export { SafeAreaContainer as StyledWrapper } from '@/components/layout/SafeAreaContainer';
