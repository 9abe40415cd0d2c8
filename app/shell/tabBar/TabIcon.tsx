/*
 * Draws the icons of the bar, coloured by whether their tab is focused. The account icon also
 * watches a shared atom: while it is true, the icon sits inside a tooltip, and closing the tooltip
 * or pressing the icon sets it back to false.
 */
import { useAtom } from 'jotai';

import { CustomTooltip } from '@/components/tooltip/CustomTooltip';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';
import { showGoBackTooltipAtom } from '@/features/startGuide/shared/atoms';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_SETTINGS } from '@/navigation/screens/account';

interface TabIconProps {
  name: QvIconName;
  focused: boolean;
}

export const TabIcon = ({ name, focused }: TabIconProps) => (
  <QvIcon name={name} size="lg" color={focused ? 'blue' : 'gray500'} />
);

const INSETS = { top: 24, bottom: 24, left: 24, right: 14 };

/** After a guided flow, points the way back to the start guide. */
export function AccountIcon(props: TabIconProps) {
  const [isTooltipVisible, setIsTooltipVisible] = useAtom(showGoBackTooltipAtom);
  // The usual case: no Touchable of its own, so presses are left to the surrounding FooterTab.
  if (!isTooltipVisible) return <TabIcon {...props} />;

  const hideTooltip = () => setIsTooltipVisible(false);
  // Clears the atom before opening the screen, so the tooltip doesn't stay over it. This goes
  // through openScreenWithPush and not through FooterBar's own open function.
  function openAccount() {
    hideTooltip();
    openScreenWithPush(SCREEN_KEY_SETTINGS);
  }
  // The tooltip can be constantly visible, because this branch is reached only while the atom is
  // true; hiding it means drawing the plain icon again.
  return (
    <CustomTooltip
      isVisible
      title={loc.t('doctor_app_start_guide_action_add_patient_tooltip_back_to_start_guide')}
      placement="top"
      displayInsets={INSETS}
      backgroundColor="transparent"
      onClose={hideTooltip}
    >
      <Touchable
        onPress={openAccount}
        accessibilityLabel={loc.t('mobile_app_main_menu_icons_tag_account')}
      >
        <TabIcon {...props} />
      </Touchable>
    </CustomTooltip>
  );
}
