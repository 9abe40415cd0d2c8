/*
 * Shows buttons and links in their looks, sizes and states. One list of variant and emphasis pairs
 * feeds both the button and the link sample, so the two can be compared look by look. Nothing here
 * has a press handler or state.
 */
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

/**
 * Without "as const" these would widen to string and no longer be checked against the props of the
 * controls.
 */
const variants = ['secondary', 'primary', 'danger'] as const;
const emphases = ['medium', 'low'] as const;
/**
 * Three variants times two emphases give six looks, in the order secondary medium, secondary low,
 * primary medium and so on. Each pair is spread as props, so the property names must stay those of
 * QvButton and QvLink.
 */
const looks = variants.flatMap((variant) => emphases.map((emphasis) => ({ variant, emphasis })));

export function Buttons() {
  return (
    <>
      <Sample title="Buttons" isRow>
        {looks.map((look) => (
          <QvButton key={look.variant + look.emphasis} {...look}>
            {`${look.variant} ${look.emphasis}`}
          </QvButton>
        ))}
      </Sample>
      <Sample title="Sizes and icons" isRow>
        {(['sm', 'md', 'lg'] as const).map((size) => (
          <QvButton
            key={size}
            size={size}
            iconLeft={QvIcons.ActionCheck}
            iconRight={QvIcons.ArrowArrowRight}
          >
            {`Size ${size}`}
          </QvButton>
        ))}
      </Sample>
      <Sample title="Loading and disabled">
        <QvButton variant="primary" size="lg" isLoading>
          Save the visit
        </QvButton>
        <QvButton isLoading>Save the visit</QvButton>
        <QvButton variant="primary" disabled>
          Disabled
        </QvButton>
        <QvButton disabled iconLeft={QvIcons.ActionBin}>
          Disabled
        </QvButton>
      </Sample>
      <Sample title="Links">
        {looks.map((look) => (
          <QvLink key={look.variant + look.emphasis} {...look} iconName={QvIcons.ActionPlus}>
            {`${look.variant} ${look.emphasis}`}
          </QvLink>
        ))}
        <QvLink disabled>Disabled</QvLink>
        <QvLink size="sm" hasPadding>
          Small with padding
        </QvLink>
        <QvText>
          Within a text there is the <QvLink inline>inline link</QvLink> as well.
        </QvText>
      </Sample>
    </>
  );
}
