import type { PropsWithChildren } from 'react';
import { Box } from '@/vq-design-system/src';
import { useActivatedCard } from '../../accounts/cardSelectors';
import { accepted } from '../../api/answers';
import { getCardToken } from '../../api/banking/cards';
import type { CardProduct } from '../../api/table/banking/cards';
import { cardProduct2AccountType } from '../../cards/model/cardProducts';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import type { FsRoute, NavigationTarget } from '../../navigation/routes';
import { replaceWith, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { CardForm, NoForm } from '../components/CardForm';
import { FormType } from '../model/forms';

interface PinScreenProps extends PropsWithChildren {
  title: string;
  formType: FormType;
  cardProduct: CardProduct;
  closeScreenName: FsRoute;
  /** Where a new PIN leads, unless to its confirmation. */
  next?: NavigationTarget;
}

function PinScreen({ title, formType, cardProduct, closeScreenName, next, children }: PinScreenProps) {
  const navigation = useFsNavigation();
  const card = useActivatedCard(cardProduct2AccountType[cardProduct]);
  const copy = getCopy().cardForms;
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
          failureMessage={copy.pinFailed}
          onSuccess={() => replaceWith(navigation, next ?? { route: 'CardPINSuccess', params: { card } })}
        />
      ) : (
        <NoForm>{copy.noCard}</NoForm>
      )}
    </BaseScreen>
  );
}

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
