/*
 * Registers three sample sheets under ids of the app and offers buttons that open them. A press
 * names an id, the registry's loader for that id yields the component, and the component hands its
 * sheetId on to the frame that draws it. Text-only sheets need no registration here. Loading this
 * module is enough to register the sheets, so it has an effect beyond its export.
 */
import { useState } from 'react';
import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import {
  NavigationContainer,
  type SwitchView,
} from '@/components/sheets/frames/NavigationContainer';
import { useSheetInsets } from '@/components/sheets/frames/sheetInsets';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { registerSheets, type SheetProps } from '@/components/sheets/registry';
import { showBottomSheet, showTextOnlyBottomSheet } from '@/components/sheets/show';
import { emitToast as toast } from '@/core/toastChannel';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

/**
 * Forty lines, to make a sheet's content long enough to need scrolling on a phone.
 */
const long = Array.from({ length: 40 }, (_, line) => `Line ${line + 1}`).join('\n');

/**
 * Also called from within the sheet with the floating close button, which puts one sheet over
 * another.
 */
function explain() {
  showTextOnlyBottomSheet({ title: 'What is this?', content: 'A sheet above the others.' });
}

function DarkSheet({ sheetId }: SheetProps) {
  return (
    <CustomActionSheet id={sheetId} darkMode>
      <QvText color="white">A tip on a dark sheet.</QvText>
    </CustomActionSheet>
  );
}

function FloatingCloseSheet({ sheetId }: SheetProps) {
  return (
    <CustomActionSheet id={sheetId} fixedCloseButton={false}>
      <QvText>The close button floats over this text.</QvText>
      <QvButton onPress={explain}>Explain</QvButton>
      <QvButton onPress={() => toast({ message: 'Above the sheet' })}>Toast</QvButton>
    </CustomActionSheet>
  );
}

/**
 * What a view gets: the function that changes views, and a name that may be missing.
 */
interface ViewProps {
  switchView: SwitchView;
  name?: string;
}

/**
 * The default stands in for undefined only; a name saved as an empty text is shown as it is.
 */
function Details({ switchView, name = 'nobody' }: ViewProps) {
  return (
    <>
      <QvText>Reserved for {name}</QvText>
      <QvButton onPress={() => switchView('FORM')}>Edit</QvButton>
    </>
  );
}

/**
 * The typed name is local to this view and starts empty; Save hands it to the details as a
 * parameter of the switch.
 */
function Form({ switchView }: ViewProps) {
  const [name, setName] = useState('');
  return (
    <>
      <QvInputField label="Name" value={name} onChangeText={setName} />
      <QvText>{long}</QvText>
      <QvInputField label="Comments" />
      <QvButton onPress={() => switchView('DETAILS', { name })}>Save</QvButton>
    </>
  );
}

/**
 * These names are the strings given to switchView, so the two must be changed together.
 */
const views = [
  { name: 'DETAILS', component: Details },
  { name: 'FORM', component: Form },
];

/**
 * The opener's payload goes to the views as their global parameters, which is how the details can
 * start with a name.
 */
function ViewsSheet({ sheetId, payload }: SheetProps) {
  const insets = useSheetInsets();
  return (
    <CustomActionSheet id={sheetId} contentStyle={{ paddingBottom: insets.paddingBottom }}>
      <NavigationContainer views={views} globalParams={payload} />
    </CustomActionSheet>
  );
}

// Each loader is async and returns the component itself, not a rendered element.
registerSheets({
  [SHEETS_IDS.PATIENT_DETAILS]: async () => DarkSheet,
  [SHEETS_IDS.NEW_PATIENT]: async () => FloatingCloseSheet,
  [SHEETS_IDS.BLOCK]: async () => ViewsSheet,
});

/**
 * The payload is cast to never because that type fits whatever the sheet's id asks for, so the
 * compiler doesn't check its shape. APPOINTMENT isn't among the ids registered above.
 */
export function Sheets() {
  return (
    <Sample title="Bottom sheets" isRow>
      <QvButton onPress={explain}>Text</QvButton>
      <QvButton onPress={() => showTextOnlyBottomSheet({ title: 'Long', content: long })}>
        Long text
      </QvButton>
      <QvButton onPress={() => showBottomSheet({ sheetId: SHEETS_IDS.PATIENT_DETAILS })}>
        Dark
      </QvButton>
      <QvButton onPress={() => showBottomSheet({ sheetId: SHEETS_IDS.NEW_PATIENT })}>
        Floating close button
      </QvButton>
      <QvButton
        onPress={() =>
          showBottomSheet({ sheetId: SHEETS_IDS.BLOCK, payload: { name: 'Amelia Brown' } as never })
        }
      >
        Two views
      </QvButton>
      <QvButton onPress={() => showBottomSheet({ sheetId: SHEETS_IDS.APPOINTMENT })}>
        Nothing behind it
      </QvButton>
    </Sample>
  );
}
