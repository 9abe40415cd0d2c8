/*
 * Shows the typography and the colours of the design system. Presets and colours are read from
 * their own tables, so a new entry appears here by itself, while the scale of sizes is listed by
 * hand. Each text is printed in the style it names.
 */
import { View } from 'react-native';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { Roboto, WorkSans } from '@/design-system/ScaledText';
import { textTypes } from '@/design-system/typography';
import { getKeys } from '@/design-system/utilities';

import { Sample } from '../Sample';

/**
 * The literal types let each entry pass as a size; a size added to the scale must be added here
 * too.
 */
const sizes = ['xs', 'sm', 'md', 'lg', 'xl', '2xl', '3xl', '4xl'] as const;

/**
 * Preset keys join group and name, since the same name may occur in several groups.
 */
export function Texts() {
  return (
    <>
      <Sample title="Presets">
        {getKeys(textTypes).map((group) =>
          Object.entries(textTypes[group]).map(([name, type]) => (
            <QvText key={group + name} type={type}>{`${group} ${name}`}</QvText>
          )),
        )}
      </Sample>
      <Sample title="Scale">
        {sizes.map((size) => (
          <View key={size} style={{ flexDirection: 'row', gap: 16 }}>
            <Roboto size={size}>{`Roboto ${size}`}</Roboto>
            <WorkSans size={size}>{`WorkSans ${size}`}</WorkSans>
          </View>
        ))}
      </Sample>
      <Sample title="Colours" isRow>
        {getKeys(palette).map((name) => (
          <View key={name} style={{ width: 96, gap: 4 }}>
            <View
              style={{
                height: 40,
                borderRadius: 4,
                borderWidth: 1,
                borderColor: palette.gray200,
                backgroundColor: palette[name],
              }}
            />
            <QvText type={textTypes.body.xSmallRegular}>{name}</QvText>
          </View>
        ))}
      </Sample>
    </>
  );
}
