/*
 * Offers to put the loyalty card into the phone's wallet. For Apple, a gate of device, flag and
 * card decides whether a pass is requested from the API at all; a press then hands the encoded
 * pass to the wallet. What is shown depends on both the query's progress and a local state for the
 * handover, with errors checked first, then loading, then the button. The Google half goes through
 * the same layout but renders nothing, because its hook returns constants.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useGetLoyaltyApplePassQuery } from '@/api/main/generated/loyaltyCard.hooks';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import { isNativeIOS } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import noop from '@/core/utils/noop';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { addPassFromUrl, canAddPasses, isPhysicalDevice } from '@/platform/wallets/walletPasses';
import UnstyledButton from '@/ui/controls/UnstyledButton';
import Picture from '@/ui/picture/Picture';
import { Box, Spinner } from '@/universal-components';
import { Text } from '@/vq-design-system/src';

/**
 * ERROR is 0 and therefore falsy, so compare a state with === and don't test it for truth.
 */
export const WalletPassState = { ERROR: 0, LOADING: 1, SUCCESS: 2, DEFAULT: 3 } as const;
type WalletPassState = (typeof WalletPassState)[keyof typeof WalletPassState];

const PassWrap = Box.withConfig({ alignItems: 'center' });
const GooglePassWrapper = Box.withConfig({ position: 'relative', left: '$2.5' });

/**
 * The result both skips the pass query and hides the button, so no pass is requested that couldn't
 * be offered.
 */
function useShouldCreatePass(cardId: string) {
  const isOffered = Boolean(useFlag(LaunchDarklyFlag.ENABLE_ADD_APPLE_WALLET_BUTTON));
  // The device check comes first, so canAddPasses isn't called when isPhysicalDevice is false.
  const canAdd = isPhysicalDevice && canAddPasses();
  useEffect(() => defaultLogger.info(`Device can${canAdd ? '' : 'not'} add passes`), [canAdd]);
  return isNativeIOS() && isOffered && canAdd && cardId !== '';
}

export function ApplePass() {
  const { formatMessage } = useIntl();
  const image = useFeatureLayout().featureLayout?.appleWalletImage?.locale;
  const cardId = useLoyaltyActiveCard().activeCard?.cardId ?? '';
  const shouldCreatePass = useShouldCreatePass(cardId);
  const { data, loading, error } = useGetLoyaltyApplePassQuery({
    variables: { cardId },
    skip: !shouldCreatePass,
  });
  // Tracks only the handover to the wallet; fetching the pass is covered by loading and error of
  // the query.
  const [state, setState] = useState<WalletPassState>(WalletPassState.DEFAULT);

  function addPass() {
    const pass = data?.getLoyaltyCardApplePass;
    // An answer without a pass leaves the state at DEFAULT, and the press does nothing.
    if (!pass) return;
    setState(WalletPassState.LOADING);
    addPassFromUrl(pass.encodedPass).then(
      () => setState(WalletPassState.SUCCESS),
      (failure) => {
        setState(WalletPassState.ERROR);
        defaultLogger.error({ error: failure, message: 'Failed to save Apple Pass' });
      },
    );
  }

  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (!shouldCreatePass) return null;
  if (error || state === WalletPassState.ERROR) {
    return (
      <Text variant="bodyS" my="4" testID="apple-pass-error">
        {formatMessage({ id: 'errorSavingApplePass' })}
      </Text>
    );
  }
  if (loading || state === WalletPassState.LOADING)
    return <Spinner my="$4" height="$12" testID="apple-pass-loader" />;
  // SUCCESS ends up here just as DEFAULT does, so the button comes back after a pass was added and
  // can be pressed again.
  const label = formatMessage({ id: 'addToAppleWalletAlt' });
  return (
    <UnstyledButton
      role="button"
      accessibilityLabel={label}
      width="$72"
      height="$12"
      my="$4"
      onPress={addPass}
      testID="apple-pass-image"
    >
      {image && <Picture image={image} alt={label} width="100%" height="100%" />}
    </UnstyledButton>
  );
}

/** Passes for Google's wallet are switched off. */
export const useGooglePass = () => ({
  addGooglePass: noop,
  googlePassState: WalletPassState.DEFAULT,
  shouldRenderGooglePass: false,
});

export function GooglePass() {
  const { shouldRenderGooglePass, addGooglePass } = useGooglePass();
  // While the flag is false this returns false, which React renders as nothing.
  return shouldRenderGooglePass && <UnstyledButton role="button" onPress={addGooglePass} />;
}

/** Puts the loyalty card into the phone's wallet. */
export const MobilePass = () => (
  <PassWrap>
    <ApplePass />
    <GooglePassWrapper>
      <GooglePass />
    </GooglePassWrapper>
  </PassWrap>
);
