/*
 * Builds the object through which a mini-app reads the host's state and calls back into it.
 * Settings such as the language, the sign-in state and the points are passed as plain values.
 * Details of the guest are asked for one at a time through `query`, which looks at the host
 * screen's list of names before it runs the matching answer. The host screen's own handlers are
 * optional and are called through wrappers.
 */
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { wordGame } from '@/api/gateway/wordGame';
import { env } from '@/core/config/environment';
import { useLocale } from '@/core/locale/intlContext';
import { FS_ENVIRONMENT, type ModuleData, type ModuleQuery } from '@/core/mini-apps/moduleData';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useUserHasToVerify } from '@/identity/userVerification';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';

interface BridgeOptions {
  allowedQueries: readonly ModuleQuery[];
  onEntry?: () => void;
  onExit?: () => Promise<void> | void;
  onTapParentAppSignIn?: () => void;
  onTapParentAppEmailVerification?: () => void;
}

type Answer = string | null | undefined;

/**
 * Each answer is a function, so a token is requested or a text formatted only when its name is
 * asked for. The `Record` type makes the compiler demand an answer for every `ModuleQuery`.
 */
function useAnswers(): Record<ModuleQuery, () => Answer | Promise<Answer>> {
  const { user, getCurrentSession } = useAuthContext();
  const { region } = useLocale();
  const { formatMessage } = useIntl();
  return {
    country: () => region,
    email: () => user?.details.email,
    gameJwt: async () => (await wordGame.getGameJwt()).wordGameJwt,
    // Only the part before the first space is used: "Mary Ann Smith" is greeted as "Mary". Without
    // a user there is no greeting.
    greeting: () => user && formatMessage({ id: 'goodToSeeYou' }, { name: user.details.name.split(' ')[0] }),
    isoCountryCode: () => user?.details.isoCountryCode,
    jwtToken: async () => (await getCurrentSession())?.accessToken,
    name: () => user?.details.name,
    phoneNumber: () => user?.details.phoneNumber,
    postalCode: () => user?.details.zipcode,
    vqLegacyCognitoId: () => user?.vqLegacyCognitoId,
    zipcode: () => user?.details.zipcode,
  };
}

/** The bridge that a host screen hands its mini-app. */
export function useModuleData(options: BridgeOptions): ModuleData {
  const { isAuthenticated } = useAuthContext();
  const { language } = useLocale();
  const { setHideBottomBar } = useUIContext();
  const userHasToVerify = useUserHasToVerify();
  const { loyaltyDetails, refetchActiveCard } = useLoyaltyActiveCard();
  const points = loyaltyDetails?.points;
  const refreshLoyaltyPoints = useStableCallback(refetchActiveCard);
  const answers = useAnswers();

  const query = useStableCallback(async (name: ModuleQuery) => {
    // The callback is async, so a name that isn't on the list rejects the promise, and its answer
    // function never runs.
    if (!options.allowedQueries.includes(name)) throw new Error(`This mini-app may not ask for "${name}"`);
    // `null` and the empty string become `undefined` too, so the mini-app has one value to check
    // for a missing detail.
    return (await answers[name]()) || undefined;
  });
  const onEntry = useStableCallback(() => options.onEntry?.());
  const onExit = useStableCallback(async () => options.onExit?.());
  const onTapParentAppSignIn = useStableCallback(() => options.onTapParentAppSignIn?.());
  const onTapParentAppEmailVerification = useStableCallback(() =>
    options.onTapParentAppEmailVerification?.(),
  );

  // Zero points still give `{ currentPointsCount: 0 }`; `loyaltyPoints` is missing only while
  // `points` is undefined.
  return useMemo(
    () => ({
      build: FS_ENVIRONMENT[env()] ?? 'STAGING',
      language,
      isAuthenticated,
      userHasToVerify,
      loyaltyPoints: points === undefined ? undefined : { currentPointsCount: points },
      refreshLoyaltyPoints,
      query,
      setHideBottomBar,
      onEntry,
      onExit,
      onTapParentAppSignIn,
      onTapParentAppEmailVerification,
    }),
    [
      language,
      isAuthenticated,
      userHasToVerify,
      points,
      refreshLoyaltyPoints,
      query,
      setHideBottomBar,
      onEntry,
      onExit,
      onTapParentAppSignIn,
      onTapParentAppEmailVerification,
    ],
  );
}
