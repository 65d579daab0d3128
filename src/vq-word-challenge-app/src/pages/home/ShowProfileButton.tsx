/*
 * Draws the profile button and owns the open state of the sheet it brings up. A press opens the
 * sheet, then tells the caller, then logs the click; the sheet's `onClose` sets the state back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEventLogger } from '../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../analytics/vocabulary';
import type { BarButtonProps } from '../../components/atoms/buttons/barButtons';
import { IconButton } from '../../components/atoms/buttons/IconButton';
import { BaseColour } from '../../layout/colours';
import { scaled, vScaled } from '../../layout/sizes';
import { customT } from '../../texts/i18n';
import { ProfileModal } from './ProfileModal';

export function ShowProfileButton({ style, onPress }: BarButtonProps) {
  const { logElementClicked } = useEventLogger();
  // Local to this button, so the caller learns of a press through `onPress` but not of the
  // closing.
  const [isOpen, setIsOpen] = useState(false);
  const press = () => {
    setIsOpen(true);
    onPress?.();
    logElementClicked({
      path: EventPathEnum.KELMSWORDCHALLENGE,
      element_name: EventNamesEnum.USER_PROFILE,
      element: EventTypeEnum.BUTTON,
    });
  };
  // The modal is mounted only while open. Each opening therefore starts with empty state and
  // requests the profile again, instead of showing old numbers.
  return (
    <>
      <IconButton
        accessibilityLabel={customT('profile')}
        iconProps={{ name: 'ProfileIcon', size: scaled(38) }}
        style={[styles.tile, style]}
        onPress={press}
      />
      {isOpen && <ProfileModal isVisible onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: scaled(70),
    height: scaled(60),
    borderRadius: 15,
    backgroundColor: BaseColour.FRESH_WHITE,
    boxShadow: `3px 12px ${vScaled(12)}px rgba(63, 32, 33, 0.08)`,
  },
});
