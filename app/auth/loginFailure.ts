/*
 * Passes a login failure first to the network failure notice, then to the error log with its
 * origin.
 */
import { logErrorFromException } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';

interface Failure {
  failure: unknown;
  origin: string;
}

export function reportLoginFailure({ failure, origin }: Failure) {
  tellNetworkFailure(failure);
  logErrorFromException({ errorFromExceptionValue: failure, errorMessageOrigin: origin });
}
