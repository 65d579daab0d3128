/*
 * Confirms the replacement and tells the guest what becomes of the old card. The done button, the
 * close icon and the back handler share one function, so each leads to the credit card settings.
 */
import { ReplaceReason } from '../../api/table/banking/cards';
import { CardOnPhone } from '../../cards/components/CardOnPhone';
import { OutcomeScreen } from '../../components/screen/OutcomeScreen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { NoteBox } from '../components/NoteBox';

export function CreditReissueCardSuccess() {
  const navigation = useFsNavigation();
  const { replaceReason } = useFsParams('creditReissueCardSuccess');
  const copy = getCopy().reissueCardScreen.successScreen;
  // Only DAMAGED has its own note; LOST and FRAUD get the one about a deactivated card.
  const oldCard =
    replaceReason === ReplaceReason.DAMAGED ? copy.damagedTextMessage : copy.deactivatedTextMessage;
  const leave = () => navigation.navigate('creditAccountSettings');
  // Without this, going back would lead to whatever page lies beneath in the stack instead of the
  // settings.
  useBackHandler(leave);

  return (
    <OutcomeScreen
      picture={<CardOnPhone product="credit" />}
      title={copy.subTitle}
      message={copy.subHeading}
      primary={{ label: copy.doneCTAButton, onPress: leave }}
      onClose={leave}
    >
      <NoteBox>{oldCard}</NoteBox>
    </OutcomeScreen>
  );
}
