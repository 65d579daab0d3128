/*
 * Draws the way back to the product summary, as a labelled button on desktop and as the plain back
 * arrow elsewhere. Both call the handler they are given and do no navigation here.
 */
import { useIntl } from 'react-intl';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { designTokens, Icon } from '@/universal-components';
import { BackButtonContainer } from '../page/layoutParts';

/**
 * Setting this to true would give desktop the plain arrow too.
 */
const SHOW_DESKTOP_CUSTOMIZATION_BACK_ON_NAVBAR = false;

export function ProductCustomizationBackButton({ onBackButtonClick }: { onBackButtonClick: () => void }) {
  const { formatMessage } = useIntl();
  const isDesktop = useIsDesktopBp();
  // This return must stay below the hooks, which have to run on each render whatever the
  // breakpoint.
  if (!isDesktop || SHOW_DESKTOP_CUSTOMIZATION_BACK_ON_NAVBAR)
    return <BackArrowHistory onPress={onBackButtonClick} />;
  // Shared by the icon and the label, so that the two match.
  const color = designTokens['icon-header-contrast'];
  return (
    <BackButtonContainer>
      <ActionButton
        variant={ActionButtonVariants.TEXT_ONLY}
        startIcon={<Icon variant="back" color={color} />}
        _text={{ color }}
        onPress={onBackButtonClick}
      >
        {formatMessage({ id: 'backToSummary' })}
      </ActionButton>
    </BackButtonContainer>
  );
}
