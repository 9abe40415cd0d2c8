import type { ComponentType, ReactNode } from 'react';

import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvLink } from '@/design-system/QvLink';
import { WorkSans } from '@/design-system/ScaledText';
import { popScreen } from '@/navigation';

import { Background } from '../views/Background';

interface LayoutHeader {
  title?: string;
  renderBackButton?: boolean;
  /** Takes the place of the save link. */
  renderRight?: () => ReactNode;
  saveButton?: { title: string };
  /** Run by the save link. */
  actionHeader?: () => void;
}

interface LayoutConfiguration {
  /** Handed to the content; the save link needs it. */
  isEnabled?: boolean;
  header?: LayoutHeader;
}

/**
 * Puts a screen on the standard background, below the standard header when one is described.
 * A header with a title is best given by a function: texts are known only once the app runs.
 */
export function withLayout<Props extends object>(
  configuration: LayoutConfiguration | ((props: Props) => LayoutConfiguration) = {},
) {
  return (Content: ComponentType<Props & { isEnabled?: boolean }>) =>
    function Screen(props: Props) {
      const { isEnabled, header } =
        typeof configuration === 'function' ? configuration(props) : configuration;
      return (
        <Background>
          {header && <ScreenHeader {...header} isEnabled={isEnabled} />}
          <Content isEnabled={isEnabled} {...props} />
        </Background>
      );
    };
}

function ScreenHeader({
  title,
  renderBackButton,
  renderRight,
  saveButton,
  actionHeader,
  isEnabled,
}: LayoutHeader & { isEnabled?: boolean }) {
  const saveLink = saveButton && actionHeader && (
    <QvLink emphasis="medium" disabled={!isEnabled} onPress={() => actionHeader()}>
      {saveButton.title}
    </QvLink>
  );
  return (
    <QvHeader
      align="left"
      safeArea
      onGoBack={renderBackButton ? popScreen : undefined}
      renderContent={
        title && (
          <WorkSans size="xl" numberOfLines={1} accessibilityRole="header">
            {title}
          </WorkSans>
        )
      }
      renderRight={renderRight ? renderRight() : saveLink}
    />
  );
}
