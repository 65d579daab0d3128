/*
 * Provides the parts of the bar above the campaign's screens, and a ready-made bar with a close
 * button. The wrapper sets the background and least height, and the header box within it centres
 * the content.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { CAMPAIGN_BAR_COLOR } from '@/ui/tab-view/tabViewColors';
import { Box, Icon, Pressable } from '@/universal-components';

export const TopWrapper = Box.withConfig({
  width: 'full',
  bg: CAMPAIGN_BAR_COLOR,
  zIndex: 1,
  minHeight: { base: '54px', md: '38px' },
});
/**
 * At 54px this is higher than the wrapper's minimum of 38px from `md` up, so a bar that contains
 * it doesn't shrink there.
 */
export const HeaderWrapper = Box.withConfig({
  height: '54px',
  px: '2.5',
  alignItems: 'center',
  justifyContent: 'center',
});
export const StyledPicture = Picture.withConfig({ height: '12', my: '0.5' });
export const StyledLoadingAnimation = LoadingAnimation.withConfig({ color: Styles.color.white, size: 'lg' });

/** The campaign's red bar: the close button, and in the middle whatever it is given. */
export function CloseBar({
  onClose,
  bg = CAMPAIGN_BAR_COLOR,
  children,
}: PropsWithChildren<{ onClose: () => void; bg?: string }>) {
  const { formatMessage } = useIntl();
  // The button is positioned absolutely and so takes no room from the header, whose content stays
  // centred on the full width of the bar. It comes after the header so that it lies on top.
  return (
    <TopWrapper bg={bg}>
      <HeaderWrapper>{children}</HeaderWrapper>
      <Pressable
        position="absolute"
        size="54px"
        alignItems="center"
        justifyContent="center"
        accessibilityRole="button"
        accessibilityLabel={formatMessage({ id: 'close' })}
        onPress={() => onClose()}
      >
        <Icon variant="cancel" size="6" color={Styles.color.white} aria-hidden />
      </Pressable>
    </TopWrapper>
  );
}
