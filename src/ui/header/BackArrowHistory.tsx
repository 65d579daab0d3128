import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { useNativeNavigationFlag } from '@/core/experiments/nativeNavigation';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { VisuallyHidden } from '../accessibility/VisuallyHidden';
import { HeaderIconContainer, StyledBackIcon } from './mobileHeaderParts';
import { portalToHeader } from './portalToHeader';

interface BackArrowProps {
  /** Goes back one screen when there is none. */
  onPress?: () => void;
  icon?: ReactElement;
}

export function BackArrowHistoryButton({ onPress, icon }: BackArrowProps) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  return (
    <HeaderIconContainer testID={getTestID('back-arrow-history')} onPress={onPress ?? goBack}>
      {icon ?? <StyledBackIcon variant="back" />}
      <VisuallyHidden accessibilityLabel={formatMessage({ id: 'back' })} />
    </HeaderIconContainer>
  );
}

export const PortalBackArrowHistory = portalToHeader(BackArrowHistoryButton);

/** Puts a back arrow into the mobile header, unless the screen stands in a navigator, whose shell has one. */
export const BackArrowHistory = (props: BackArrowProps) =>
  useNativeNavigationFlag() ? null : <PortalBackArrowHistory {...props} />;
