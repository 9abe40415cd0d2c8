import type { ReactNode } from 'react';

import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

interface PatientFormHeaderProps {
  isEditing: boolean;
  /** Saves the form, once there is one. */
  children?: ReactNode;
}

export const PatientFormHeader = ({ isEditing, children }: PatientFormHeaderProps) => (
  <QvScreenHeader
    isModal
    safeArea
    title={loc.t(isEditing ? 'editar_paciente' : 'nuevo_paciente')}
    onGoBack={popScreen}
    ContentRight={children}
  />
);
