import type { ReactNode } from 'react';

import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

interface PatientFormHeaderProps {
  isEditing: boolean;
  /** What the user sees while it is being saved must stay. */
  isSaving?: boolean;
  /** Saves the form, once there is one. */
  children?: ReactNode;
}

export const PatientFormHeader = ({
  isEditing,
  isSaving = false,
  children,
}: PatientFormHeaderProps) => (
  <QvScreenHeader
    isModal
    safeArea
    title={loc.t(isEditing ? 'editar_paciente' : 'nuevo_paciente')}
    onGoBack={isSaving ? () => {} : popScreen}
    ContentRight={children}
  />
);
