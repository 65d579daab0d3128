/*
 * Tells the guest that a card is on its way, shows the steps to a working card, and leads to the
 * activation once the card has arrived. The card's product picks the heading and goes along to the
 * activation screen, together with the routes to take on success and on closing.
 */
import { Card, Text, VStack } from '@/vq-design-system/src';
import type { Card as CardRecord } from '../../api/table/banking/cards';
import { CTAButton } from '../../components/controls/CTAButton';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import type { FsRoute } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { accountSettingsScreenType } from '../cardFunctions';
import { CardActivationSteps } from './CardActivationSteps';

interface AccountSettingsCardActivationProps {
  /** The one that is in the mail. */
  card: CardRecord;
  /**
   * Passed on as it is, so the activation screen gets undefined when it is left out.
   */
  closeRouteName?: FsRoute;
}

export function AccountSettingsCardActivation({ card, closeRouteName }: AccountSettingsCardActivationProps) {
  const copy = getCopy().activateCard;
  const navigation = useFsNavigation();
  // The settings screen is worked out on the press, not while drawing, so an unknown product
  // throws only when the button is pressed.
  const activate = () =>
    navigation.navigate('ActivateCard', {
      cardProduct: card.cardProduct,
      successRouteName: accountSettingsScreenType(card),
      closeRouteName,
    });

  return (
    <Card p="4" rowGap="4" testID={getTestID('account-settings-card-activation')}>
      <VStack space="1">
        <Text
          variant="headingS"
          accessibilityRole="header"
          testID={getTestID('account-settings-card-activation-heading')}
        >
          {copy.yourCardIsOnItsWay[card.cardProduct]}
        </Text>
        <Text color="secondary_1" testID={getTestID('account-settings-card-activation-text')}>
          {copy.virtualCard}
        </Text>
      </VStack>
      <CardActivationSteps />
      <CTAButton label={copy.receivedCard} testID={getTestID('card-received-button')} onPress={activate} />
    </Card>
  );
}
