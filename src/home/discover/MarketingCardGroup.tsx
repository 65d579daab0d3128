/*
 * Shows a grid of marketing cards, limited to those whose display rules hold at the present time.
 * MarketingCardGroup filters the records, and MarketingCard maps each one to a BaseCard with its
 * link and optional terms. The terms dialog belongs to the caller: onShowTermsModal is passed down
 * through the card to useTerms, which calls it with the heading and content.
 */
import { useIntl } from 'react-intl';
import type { MarketingCardGroupsQuery } from '@/api/content/generated/homePage';
import { toLinkTarget } from '@/content/model/contentLink';
import { useNow } from '@/core/time/clock';
import { useFollowLink } from '@/ui/links/useFollowLink';
import { Pressable, Text } from '@/vq-design-system/src';
import { BaseCard } from '../components/BaseCard';
import { CardFrame, CardGrid } from './basicTiles';
import type { TermsPayload } from './MarketingTile';
import { cardShouldBeDisplayed } from './model/displayRules';

export type CardGroupRecord = MarketingCardGroupsQuery['allMarketingCardGroups'][number];
type CardRecord = NonNullable<CardGroupRecord['Cards']>[number];
type ShowTerms = (terms: TermsPayload) => void;

interface Terms {
  onShowTermsModal: ShowTerms;
  termsButtonText: string;
  termsButtonUrl?: string | null;
  termsText?: unknown;
}

/**
 * The two checks are independent of each other: text goes to the dialog, a URL is followed, and
 * with neither a press does nothing.
 */
function useTerms({ onShowTermsModal, termsButtonText, termsButtonUrl, termsText }: Terms) {
  const followLink = useFollowLink();
  return () => {
    if (termsText) onShowTermsModal({ heading: termsButtonText, content: termsText });
    if (termsButtonUrl) followLink(toLinkTarget(termsButtonUrl));
  };
}

function MarketingCard({
  card,
  index,
  onShowTermsModal,
}: {
  card: CardRecord;
  index: number;
  onShowTermsModal: ShowTerms;
}) {
  const { header, description, image, callToAction, hasTerms, termsButton, termsText } = card;
  const { formatMessage } = useIntl();
  const followLink = useFollowLink();
  // Uses || so that an empty text from the editors also falls back to the standard label. The same
  // text becomes the dialog's heading.
  const termsButtonText = termsButton?.actionText?.locale || formatMessage({ id: 'termsConditions' });
  const showTerms = useTerms({
    onShowTermsModal,
    termsButtonText,
    termsButtonUrl: termsButton?.actionUrl?.locale,
    termsText: termsText?.localeRaw,
  });
  // The main button prefers actionUrl and takes route when that is missing or empty.
  return (
    <CardFrame testID={`marketing-card-${index}`}>
      <BaseCard
        image={{ sanityImage: image?.locale?.app, alt: image?.locale?.imageDescription }}
        headingText={header?.locale}
        bodyText={description?.locale}
        buttonText={callToAction?.actionText?.locale}
        onPressButton={() =>
          followLink(toLinkTarget(callToAction?.actionUrl?.locale || callToAction?.route || ''))
        }
      >
        {hasTerms && (
          <Pressable
            accessibilityRole="button"
            alignSelf="flex-start"
            minHeight={44}
            my="-2"
            justifyContent="center"
            onPress={showTerms}
          >
            <Text variant="linkXs" color="secondary_1">
              {termsButtonText}
            </Text>
          </Pressable>
        )}
      </BaseCard>
    </CardFrame>
  );
}

export function MarketingCardGroup({
  doc,
  onShowTermsModal,
}: {
  doc: Partial<CardGroupRecord>;
  onShowTermsModal: ShowTerms;
}) {
  const time = useNow();
  // Empty entries are dropped before the display rule reads them. The index passed on counts only
  // the cards that remain, so with the second of three hidden, the test IDs are marketing-card-0
  // and marketing-card-1.
  const cards = doc.Cards?.filter((card) => card && cardShouldBeDisplayed(card, time)) ?? [];
  // Without this, a group with nothing to show would still draw an empty grid.
  if (cards.length === 0) return null;
  return (
    <CardGrid testID="marketing-tile-group-grid">
      {cards.map((card, index) => (
        <MarketingCard key={card._id} {...{ card, index, onShowTermsModal }} />
      ))}
    </CardGrid>
  );
}
