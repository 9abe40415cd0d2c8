/*
 * Shows the headers for screens, modals, scroll pages and tabs, and the base header, each with a
 * different mix of title, subtitle, side content and buttons. They are laid out as plain rows
 * within the samples, not at the top of real screens, and there is no state.
 */
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { Alignment } from '@/design-system/alignment';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvModalHeader } from '@/design-system/headers/QvModalHeader';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvScrollHeader } from '@/design-system/headers/QvScrollHeader';
import { QvTabHeader } from '@/design-system/headers/QvTabHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

import { Sample } from '../Sample';

/**
 * The handlers have nothing to close or leave here, so all share this one.
 */
const act = () => {};
/**
 * Kept longer than a phone is wide, to show how the title is cut next to a close button and a save
 * link.
 */
const long = 'A title that is longer than the bar has room for, so that it is cut';

/**
 * The save link appears both idle with a handler and saving without one.
 */
export function Headers() {
  return (
    <>
      <Sample title="Screen header">
        <QvScreenHeader title="Patient" onGoBack={act} />
        <QvScreenHeader
          title={long}
          subtitle="With a second line"
          onClose={act}
          ContentRight={<HeaderSaveLink isSaving={false} onPress={act} />}
        />
        <QvScreenHeader
          title="To the left"
          align={Alignment.Left}
          onGoBack={act}
          ContentRight={<HeaderSaveLink isSaving />}
        />
      </Sample>
      <Sample title="Modal header">
        <QvModalHeader title="Choose a place" subtitle="Two are open today" onClose={act} />
        <QvModalHeader
          title="Centred"
          onClose={act}
          ContentLeft={<QvIcon name={QvIcons.ActionSettings} />}
        />
      </Sample>
      <Sample title="Scroll and tab header">
        <QvScrollHeader title="Today" ContentRight={<QvIcon name={QvIcons.ActionSearch} />} />
        <QvTabHeader
          title="Calendar of the practice"
          ContentRight={<QvIcon name={QvIcons.ActionSearch} />}
        />
      </Sample>
      <Sample title="Base header">
        <QvHeader onGoBack={act} onClose={act} />
      </Sample>
    </>
  );
}
