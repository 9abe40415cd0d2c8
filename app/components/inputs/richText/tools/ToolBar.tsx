/*
 * Draws one button for each tool and passes what is pressed on to the active editor. `press`
 * decides the way: a tool in `withPanel` first opens a `ToolPanel` above the row, and the others
 * reach `editor.use` at once. `panel` holds the one tool whose panel is open, and together with
 * `editor.values` it settles how the buttons look. While the focus is within the bar, `holder` is
 * registered through `hold`, and `release` gives it up again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { Touchable } from '@/design-system/Touchable';

import { type ActiveEditor, hold, release } from '../activeEditor';
import type { Tool } from '../editor/tools';
import { ToolPanel } from './ToolPanel';
import { toolIcons } from './toolIcons';
import { createToolKeys, toolTabIndex } from './toolKeys';
import { toolNames } from './toolNames';

/**
 * The keys' order in `toolIcons` is the order of the buttons.
 */
const tools = Object.keys(toolIcons) as Tool[];

/** These ask for more before they change the text. */
const withPanel = new Set<Tool>(['heading', 'link', 'image', 'color', 'highlight']);

/** These can't always be used, where the others tell what holds. */
const steps = new Set<Tool>(['undo', 'redo']);

/** All tools in a row that scrolls sideways where they need more room. */
export function ToolBar({ editor }: { editor: ActiveEditor }) {
  const [panel, setPanel] = useState<Tool>();
  // An object kept in state stays the same one over all renders, so `release` is given exactly
  // what `hold` was given.
  const [holder] = useState({});

  function close() {
    setPanel(undefined);
    // What goes doesn't tell that it had the focus.
    release(holder);
  }
  // With the link panel open, pressing `color` swaps the panel, pressing `bold` closes it and
  // makes the text bold, and pressing `link` again just closes it.
  function press(tool: Tool) {
    if (panel) editor.focus();
    if (withPanel.has(tool) && tool !== panel) return setPanel(tool);
    close();
    // `panel` is still the value of this render, although `close` has just asked for it to be
    // cleared. That is how a second press on the open tool is told from a first one.
    if (tool !== panel) editor.use(tool);
  }

  // The panel's `key` makes each tool start with a fresh one, so an address typed for `link`
  // doesn't turn up under `image`. For `undo` and `redo` the editor's value means that there is a
  // step to take: a false one disables the button, and a true one doesn't light it up as it would
  // for `bold`.
  return (
    <View
      role="toolbar"
      accessibilityLabel={loc.t('rich_text_tools')}
      onFocus={() => hold(holder)}
      onBlur={() => release(holder)}
      // Where it grows it may cover the line that is written in.
      onLayout={editor.reveal}
      style={styles.tools}
      {...createToolKeys(editor.focus)}
    >
      {panel && <ToolPanel key={panel} tool={panel} editor={editor} onClose={close} />}
      <ScrollView
        horizontal
        tabIndex={-1}
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {tools.map((tool) => (
          <ToolButton
            key={tool}
            tool={tool}
            isOn={tool === panel || (!steps.has(tool) && Boolean(editor.values[tool]))}
            isExpanded={withPanel.has(tool) ? tool === panel : undefined}
            disabled={steps.has(tool) && !editor.values[tool]}
            onPress={() => press(tool)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ToolButtonProps {
  tool: Tool;
  isOn: boolean;
  /**
   * Left undefined for tools without a panel, so that they aren't announced as something that
   * opens.
   */
  isExpanded?: boolean;
  disabled: boolean;
  onPress: () => void;
}

function ToolButton({ tool, isOn, isExpanded, disabled, onPress }: ToolButtonProps) {
  return (
    <Touchable
      testID={`tool-${tool}`}
      accessibilityLabel={loc.t(toolNames[tool])}
      // Phones know the first, browsers the others.
      accessibilityState={{ selected: isOn, disabled }}
      {...{ 'aria-pressed': isOn, 'aria-expanded': isExpanded }}
      disabled={disabled}
      tabIndex={toolTabIndex}
      hasInnerRing
      onPress={onPress}
      style={[styles.tool, isOn && styles.on, disabled && styles.disabled]}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Path d={toolIcons[tool]} fill={isOn ? palette.blueDark : palette.gray600} />
      </Svg>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tools: {
    borderTopWidth: 1,
    borderTopColor: palette.gray200,
    backgroundColor: palette.white,
  },
  row: { flexGrow: 1, justifyContent: 'center', padding: 4, gap: 2 },
  tool: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 6,
  },
  on: { backgroundColor: palette.blueLight },
  disabled: { opacity: 0.4 },
});
