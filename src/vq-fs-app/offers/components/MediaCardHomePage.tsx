/*
 * Turns an offer's copy, picture and handlers into an `OfferCard`. The button type picks one label
 * and one action from a small table, so an offer may pass handlers that its present button doesn't
 * use. Applying is the one action that the card carries out itself, through the product selection.
 */
import type { ImageSourcePropType } from 'react-native';
import { AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { OfferCard, useProductSelectionOnFocus } from './OfferCard';

/**
 * The values are the keys of the `buttons` table below, so a new type needs an entry there too.
 */
export const MediaCardButtonType = { LearnMore: 0, ApplyNow: 1, Claim: 2 } as const;

interface MediaCardHomePageProps {
  mediaCardCopy: { subtitle: string; description: string; terms?: string[] };
  imageSource: ImageSourcePropType;
  buttonType: (typeof MediaCardButtonType)[keyof typeof MediaCardButtonType];
  onLearnMorePress?: () => void;
  onApplyNowPress?: () => void;
  onClaimPress?: () => void;
  onTermsApplyPress?: () => void;
}

/** An offer whose words and picture the app carries with it. */
export function MediaCardHomePage({
  mediaCardCopy,
  imageSource,
  buttonType,
  ...handlers
}: MediaCardHomePageProps) {
  const { onLearnMorePress, onApplyNowPress, onClaimPress, onTermsApplyPress } = handlers;
  const handleCardPress = useProductSelectionOnFocus();
  const copy = getCopy().mediaCardHomePage;

  // The credit card is selected with or without `onApplyNowPress`, which is called afterwards as
  // an extra.
  function apply() {
    handleCardPress(AccountType.credit);
    onApplyNowPress?.();
  }

  const buttons = {
    [MediaCardButtonType.LearnMore]: { label: copy.buttonTextLearnMore, onPress: onLearnMorePress },
    [MediaCardButtonType.ApplyNow]: { label: copy.buttonTextApplyNow, onPress: apply },
    [MediaCardButtonType.Claim]: { label: copy.buttonTextClaim, onPress: onClaimPress },
  };
  // The terms link needs both the terms and a handler; without either one, no link is drawn.
  return (
    <OfferCard
      source={imageSource}
      heading={mediaCardCopy.subtitle}
      description={mediaCardCopy.description}
      terms={
        mediaCardCopy.terms && onTermsApplyPress && { label: copy.termsLinkLabel, onPress: onTermsApplyPress }
      }
      button={buttons[buttonType]}
    />
  );
}
