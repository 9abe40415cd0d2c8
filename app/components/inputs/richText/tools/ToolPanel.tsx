/*
 * Asks for the value that a tool needs before it can change the text. `getChoices` decides the
 * form: tools with a fixed list get a row of buttons, and the rest get an `AddressPanel` with a
 * field to type in. Both end in `use`, which closes the panel and hands the value to the editor.
 * What the editor reports in `editor.values` marks the current choice or fills the field at the
 * start.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import { TextField } from '../../TextField';
import type { ActiveEditor } from '../activeEditor';
import type { Tool } from '../editor/tools';
import { toAddress } from './toAddress';
import { toolTabIndex } from './toolKeys';
import { toolNames } from './toolNames';

interface ToolPanelProps {
  tool: Tool;
  editor: ActiveEditor;
  onClose: () => void;
}

/**
 * `value` does several jobs: it is given to the editor, compared with what the editor reports,
 * used as the row's key and, for colours, painted as the sample. Within one list the values
 * therefore have to differ.
 */
interface Choice {
  name: string;
  value: string;
}

/** Text on it stays easy to read. */
const PALE = 0.35;

/**
 * Built at each call and not once for the module, so the names are looked up when the panel is
 * drawn.
 */
const getChoices = (tool: Tool): Choice[] | undefined => {
  switch (tool) {
    // The levels become `h1` to `h3`: level `2`, for example, is sent to the editor as `h2`.
    case 'heading':
      return [
        { name: loc.t('rich_text_plain'), value: '' },
        ...['1', '2', '3'].map((level) => ({
          name: loc.t('rich_text_heading_level', { level }),
          value: `h${level}`,
        })),
      ];
    case 'color':
      return [
        { name: loc.t('rich_text_no_color'), value: '' },
        { name: loc.t('color_picker_red'), value: palette.redDark },
        { name: loc.t('color_picker_yellow'), value: palette.yellowDark },
        { name: loc.t('color_picker_turquoise'), value: palette.turquoiseDark },
        { name: loc.t('color_picker_blue'), value: palette.blueDark },
        { name: loc.t('color_picker_violet'), value: palette.purple },
      ];
    // The same strings with opacity go to the editor and come back in its values. A change to
    // `PALE` means that text highlighted before no longer matches any choice here.
    case 'highlight':
      return [
        { name: loc.t('rich_text_no_color'), value: '' },
        { name: loc.t('color_picker_yellow'), value: getColorWithOpacity('yellow', PALE) },
        { name: loc.t('color_picker_turquoise'), value: getColorWithOpacity('turquoise', PALE) },
        { name: loc.t('color_picker_blue'), value: getColorWithOpacity('blue', PALE) },
        { name: loc.t('color_picker_violet'), value: getColorWithOpacity('purple', PALE) },
        { name: loc.t('color_picker_pink'), value: getColorWithOpacity('red', PALE) },
      ];
    // Undefined, and not an empty list, is what makes `ToolPanel` show the address field. `link`
    // and `image` end up here, as would a new tool in `withPanel` that gets no case of its own.
    default:
      return undefined;
  }
};

/** What a tool asks for before it changes the text. */
export function ToolPanel({ tool, editor, onClose }: ToolPanelProps) {
  const choices = getChoices(tool);

  // The same order as in the bar's `press`: the panel is closed and its hold released before the
  // editor changes the text.
  function use(value: string) {
    onClose();
    editor.use(tool, value);
  }

  if (!choices) return <AddressPanel tool={tool} start={editor.values[tool]} onSubmit={use} />;
  return (
    <ScrollView
      horizontal
      tabIndex={-1}
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.choices}
    >
      {choices.map(({ name, value }) => {
        // A tool that isn't in use can be reported as undefined or false, and both then match the
        // first choice, which takes the format away. Otherwise the strings have to be equal: with
        // `h2` reported, only the button for level 2 is on.
        const isOn = (editor.values[tool] || '') === value;
        return (
          <Touchable
            key={value}
            testID={`choice-${value}`}
            accessibilityLabel={name}
            accessibilityState={{ selected: isOn }}
            {...{ 'aria-pressed': isOn }}
            tabIndex={toolTabIndex}
            hasInnerRing
            onPress={() => use(value)}
            style={[styles.choice, isOn && styles.on]}
          >
            {drawChoice(tool, { name, value })}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Headings and the choice without a colour have nothing to paint, so they show their name. The
 * colours are drawn as a disc only, and their name is still read out because the button around it
 * carries the label.
 */
function drawChoice(tool: Tool, { name, value }: Choice): ReactNode {
  if (tool === 'heading' || !value)
    return <QvText type={textTypes.body.smallMedium}>{name}</QvText>;
  return <View style={[styles.color, { backgroundColor: value }]} />;
}

interface AddressPanelProps {
  tool: Tool;
  start?: string | boolean;
  onSubmit: (address: string) => void;
}

function AddressPanel({ tool, start, onSubmit }: AddressPanelProps) {
  // The editor's values may be booleans as well as strings; only a string is an address that can
  // be edited.
  const before = typeof start === 'string' ? start : '';
  // `before` counts only at the first render. What the editor reports later doesn't overwrite what
  // is being typed.
  const [text, setText] = useState(before);
  const address = toAddress(text);
  /** Emptied, it takes the link away. */
  const isReady = Boolean(address || (before && !text.trim()));
  // The disabled button doesn't stop the keyboard's own key, which also submits, so the check is
  // needed here too.
  const submit = () => isReady && onSubmit(address);
  return (
    <View style={styles.address}>
      <View style={styles.fill}>
        <TextField
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          returnKeyType="done"
          accessibilityLabel={loc.t(toolNames[tool])}
          placeholder="https://"
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          testID="tool-address"
        />
      </View>
      <QvButton size="sm" disabled={!isReady} onPress={submit} testID="use-address">
        {loc.t(before && !text.trim() ? 'eliminar' : 'add_generic')}
      </QvButton>
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexGrow: 1, justifyContent: 'center', paddingTop: 4, paddingHorizontal: 8, gap: 4 },
  choice: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 44,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  on: { backgroundColor: palette.blueLight },
  color: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.gray300,
  },
  address: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, paddingBottom: 0 },
  fill: { flex: 1 },
});
