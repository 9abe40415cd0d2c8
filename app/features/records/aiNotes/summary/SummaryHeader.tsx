/*
 * Draws the header shared by the waiting page and the editor, with a close control, the patient's
 * name in the title and, where removal is possible, a bin. It keeps no state: the parent decides
 * through its props what can be pressed.
 */
import { loc } from '@/core/localisation';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

interface SummaryHeaderProps {
  patientName: string;
  /** While the notes are on their way into the episode, or out of it. */
  isDisabled?: boolean;
  /** None while there are no notes. */
  onRemove?: () => void;
}

/**
 * When disabled, the close control stays in place but does nothing, so the header can't be used to
 * leave midway. Without onRemove the right side stays empty.
 */
export const SummaryHeader = ({
  patientName,
  isDisabled = false,
  onRemove,
}: SummaryHeaderProps) => (
  <QvHeader
    safeArea
    renderLeft={<HeaderControl onClose={isDisabled ? () => {} : popScreen} offset="left" />}
    renderContent={
      <QvText type={textTypes.heading.h3SemiBold} numberOfLines={1} accessibilityRole="header">
        {loc.t('ai_assistant_in_doctors_app_sucess_modal_header', { PatientName: patientName })}
      </QvText>
    }
    renderRight={
      onRemove && (
        <QvIcon
          name={QvIcons.ActionBin}
          offset="right"
          isDisabled={isDisabled}
          onPress={onRemove}
          accessibilityLabel={loc.t('delete_generic')}
          testID="delete-ai-notes"
        />
      )
    }
  />
);
