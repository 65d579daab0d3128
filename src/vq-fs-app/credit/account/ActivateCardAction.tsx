/*
 * Offers a row that leads to the settings of a card that is on its way. Both the route and the
 * heading follow from the card: `accountSettingsScreenType` picks the screen and `cardProduct`
 * picks the text, so a new product needs its own entry in `yourCardIsOnItsWay`.
 */
import { PictorialIcons, QuickAction, Text } from '@/vq-design-system/src';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import type { Card } from '../../api/table/banking/cards';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';

export function ActivateCardAction({ card }: { card: Card }) {
  const navigation = useFsNavigation();
  const copy = getCopy().activateCard;
  return (
    <QuickAction
      accessibilityRole="button"
      leftSection={<PictorialIcons.Gifts />}
      _middleSectionContainer={{ alignItems: 'flex-start' }}
      onPress={() => navigation.navigate(accountSettingsScreenType(card))}
      testID={getTestID('activate-card-action')}
    >
      <Text variant="headingXs">{copy.yourCardIsOnItsWay[card.cardProduct]}</Text>
      <Text variant="bodyS" color="secondary_1">
        {copy.activateOrCheckStatus}
      </Text>
    </QuickAction>
  );
}
