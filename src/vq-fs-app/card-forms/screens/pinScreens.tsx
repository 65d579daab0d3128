/*
 * Provides the screens for changing and for resetting a PIN, both built on one frame and differing
 * in title, form type and the target after success. The frame looks for the activated card of the
 * product's account type and, if there is one, shows the form with a token for that card.
 * Otherwise it tells whether the cards are still loading, can be tried again or hold no active
 * card.
 */
import type { PropsWithChildren } from 'react';
import { Box } from '@/vq-design-system/src';
import { useActivatedCard, useCardsContext } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { accepted } from '../../api/answers';
import { getCardToken } from '../../api/banking/cards';
import type { AccountType } from '../../api/table/banking/accounts';
import type { CardProduct } from '../../api/table/banking/cards';
import { cardProduct2AccountType } from '../../cards/model/cardProducts';
import { FailedState } from '../../components/content/FailedState';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import type { FsRoute, NavigationTarget } from '../../navigation/routes';
import { replaceWith, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { CardForm, NoForm } from '../components/CardForm';
import { FormSpinner } from '../components/ZubWebForm';
import { FormType } from '../model/forms';

/**
 * The order of the checks matters. Loading comes first, so that neither a failure nor a missing
 * card is reported too early, and an available retry comes before the text that there is no card.
 */
function NoActiveCard({ accountType }: { accountType: AccountType }) {
  const { isLoading } = useCardsContext();
  const retryCards = useCardsRetry(accountType);
  if (isLoading) return <FormSpinner />;
  if (retryCards) return <FailedState onRetry={retryCards} />;
  return <NoForm>{getCopy().cardForms.noCard}</NoForm>;
}

interface PinScreenProps extends PropsWithChildren {
  title: string;
  formType: FormType;
  cardProduct: CardProduct;
  closeScreenName: FsRoute;
  /** Where a new PIN leads, unless to its confirmation. */
  next?: NavigationTarget;
}

/**
 * `children` stand above the form, and also above the notice when there is no card. Without
 * `next`, success leads to `CardPINSuccess`.
 */
function PinScreen({ title, formType, cardProduct, closeScreenName, next, children }: PinScreenProps) {
  const navigation = useFsNavigation();
  const accountType = cardProduct2AccountType[cardProduct];
  // One card serves throughout: its id is the `tokenKey` and goes into the token request, and the
  // card itself is passed to the confirmation, which reads its `last4` and `cardProduct`.
  const card = useActivatedCard(accountType);
  return (
    <BaseScreen
      variant="standard"
      title={title}
      noBackButton
      closeExitConfirmation={false}
      onCloseNavigate={closeScreenName}
      bodyBackgroundColor="base.freshWhite"
      noScrollView
    >
      {children}
      {card ? (
        <CardForm
          formType={formType}
          tokenKey={card.id}
          getToken={() => accepted(getCardToken(card.id, 'pin'))}
          failureMessage={getCopy().cardForms.pinFailed}
          onSuccess={() => replaceWith(navigation, next ?? { route: 'CardPINSuccess', params: { card } })}
        />
      ) : (
        <NoActiveCard accountType={accountType} />
      )}
    </BaseScreen>
  );
}

/**
 * Without a `successRouteName`, `next` is `undefined` and the PIN confirmation follows. In the
 * reissue flow this screen is shown as the middle one of three steps, hence the fixed index of 2.
 */
export function ChangePINScreen() {
  const { cardProduct, closeScreenName, successRouteName, successRouteParams, reissueFlow } =
    useFsParams('ChangePIN');
  const { titles } = getCopy().ResetPINScreen;
  return (
    <PinScreen
      title={reissueFlow ? titles.set : titles.change}
      formType={FormType.ChangePin}
      cardProduct={cardProduct}
      closeScreenName={closeScreenName}
      next={successRouteName && { route: successRouteName, params: successRouteParams }}
    >
      {reissueFlow && (
        <Box px="4" pt="4.5">
          <StepIndex index={2} steps={3} />
        </Box>
      )}
    </PinScreen>
  );
}

/**
 * In the reissue flow the reason for the replacement travels on to `reportCardLostSuccess`.
 * Otherwise `next` is `undefined` and the PIN confirmation follows.
 */
export function ResetPINScreen() {
  const { cardProduct, closeScreenName, reissueFlow, replaceReason } = useFsParams('ResetPIN');
  const { titles } = getCopy().ResetPINScreen;
  return (
    <PinScreen
      title={reissueFlow ? titles.set : titles.reset}
      formType={FormType.ResetPin}
      cardProduct={cardProduct}
      closeScreenName={closeScreenName}
      next={reissueFlow ? { route: 'reportCardLostSuccess', params: { replaceReason } } : undefined}
    />
  );
}
