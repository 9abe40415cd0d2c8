import { ChooseDoctor } from './ChooseDoctor';
import { useChooseClinicDoctor } from './useChooseClinicDoctor';

/** Another doctor of the same medical centre. */
export const ClinicChooseDoctorScreen = () => <ChooseDoctor {...useChooseClinicDoctor()} />;
