/*
 * Draws the logo, linked to the base route, and below it a line about rewards if loyalty is
 * enabled. The region picks the logo; isSignIn picks the line. SignUpHeadline builds the rewards
 * link and hands it to SignUpHeadlineText, which places it inside the translated sentence.
 */
import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { ISOsToRegions } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { outsidePath } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import LinkBase from '@/ui/links/LinkBase';
import { Box, BrandLogo, Text } from '@/universal-components';

const LogoLink = LinkBase.withConfig({ to: routes.base, alignSelf: 'center' });
const RewardsLinkStyled = LinkBase.withConfig({ isInline: true, isUnderlined: true });

interface HeadlineTextProps {
  isSignIn: boolean;
  rewardsLink: ReactElement;
}

/**
 * The link appears only in the sign-up sentence; with isSignIn set, rewardsLink is ignored.
 */
export function SignUpHeadlineText({ isSignIn, rewardsLink }: HeadlineTextProps) {
  const { formatMessage } = useIntl();
  return (
    <Text variant="copyOne" textAlign="center" mt="2" testID="sign-up-label">
      {isSignIn
        ? formatMessage({ id: 'logInToRedeem' })
        : formatMessage({ id: 'signUpToGetStartedWith' }, { rewardsLink })}
    </Text>
  );
}

/** The chain's logo, and what an account is good for. */
export function SignUpHeadline({ isSignIn = false }: { isSignIn?: boolean }) {
  const { formatMessage } = useIntl();
  const isInCanada = useLocale().region === ISOsToRegions.CAN;
  // The key is there because the link becomes one of several pieces of the formatted sentence.
  const rewardsLink = (
    <RewardsLinkStyled key="rewards" to={outsidePath(formatMessage({ id: 'routes.kelmsRewardsNew' }))}>
      {formatMessage({ id: 'kelmsRewards' })}
    </RewardsLinkStyled>
  );
  // useIsLoyaltyEnabled is a hook called within the JSX. It has to stay the first operand of its
  // condition, so that it runs on every render.
  return (
    <Box alignItems="center" px="4" py="4">
      <LogoLink accessibilityLabel={formatMessage({ id: 'kelmsLogo' })}>
        {isInCanada ? (
          <BrandLogo variant="VqLogoKelmsLeaf" width="20" testID="sign-up-ca-logo" />
        ) : (
          <BrandLogo variant="VqLogoPrimary" width="40" testID="sign-up-vq-logo" />
        )}
      </LogoLink>
      {useIsLoyaltyEnabled() && <SignUpHeadlineText isSignIn={isSignIn} rewardsLink={rewardsLink} />}
    </Box>
  );
}
