/*
 * Maps each kind of home page section to the component that draws it. The lookup table at the end
 * is the way in: a caller picks a component by kind and spreads the record's fields as its props,
 * so components for content read those fields while the others ignore them and use hooks. Several
 * sections decide for themselves to render nothing, depending on sign-in, flags or available data.
 * The table is typed by SectionKind, so a new kind won't compile until it has an entry. Its
 * components accept never as props, which means that a caller has to cast.
 */
import type { ComponentProps, ComponentType } from 'react';
import type { AlertFrangmentFragment, MainHeroFragment } from '@/api/content/generated/homePage';
import type { KelmsRewardsPointsSectionFragment } from '@/api/content/generated/loyalty';
import { toLinkTarget } from '@/content/model/contentLink';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useLocalization } from '@/core/locale/localizationContext';
import type { Route } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { OffersAndChallenges } from '@/loyalty/components/offer-list/OffersAndChallenges';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useRecentItemsAvailable } from '@/orders/accessors/useRecentItemsAvailable';
import { RecentItemsCarousel } from '@/orders/components/recent-items/RecentItemsCarousel';
import { useFollowLink } from '@/ui/links/useFollowLink';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, PictorialIcons, QuickAction, Text } from '@/vq-design-system/src';
import { BaseCard } from '../components/BaseCard';
import { MarketingTileGroup } from './MarketingTileGroup';
import { BRAND_ALLOWED_OFFERS_ON_HOMEPAGE, type SectionKind } from './model/sections';
import { Alert } from './sectionParts';

/**
 * Serves both Hero and MainHero. What tells them apart is cards: when the field is undefined, no
 * image event is emitted, whereas null or an empty list still emits it. The button follows the
 * localized address first, then the route, then an empty string.
 */
function Hero({ title, description, image, buttonAction, cards }: Partial<MainHeroFragment>) {
  // Taken from a hook at the top, because the press handler that uses it runs outside rendering.
  const followLink = useFollowLink();
  return (
    <Box px="4">
      <BaseCard
        image={{ sanityImage: image?.locale?.app, alt: image?.locale?.imageDescription }}
        headingText={title?.locale}
        bodyText={description?.locale}
        buttonText={buttonAction?.actionText?.locale}
        onPressButton={() =>
          followLink(toLinkTarget(buttonAction?.actionUrl?.locale || buttonAction?.route || ''))
        }
        onImageLoaded={cards === undefined ? undefined : () => emitEvent(AppEventName.MAIN_HERO_IMAGE_LOADED)}
      >
        {cards?.map((card) => (
          <HStack key={card._key} alignItems="center" space="3">
            <Picture image={card.image} alt="" width={44} height={44} resolutionMultiplier={2} />
            <Box flex={1}>
              <Text variant="labelS">{card.title?.locale}</Text>
              <Text variant="bodyXs" color="secondary_1">
                {card.description?.locale}
              </Text>
            </Box>
          </HStack>
        ))}
      </BaseCard>
    </Box>
  );
}

/**
 * Unwraps the localized fields into the plain strings that Alert takes.
 */
const AlertSection = ({ heading, body, learnMoreText, learnMoreUrl }: AlertFrangmentFragment) => (
  <Alert
    headline={heading?.locale}
    body={body?.locale}
    learnMore={learnMoreText?.locale}
    learnMoreUrl={learnMoreUrl?.locale}
  />
);

/**
 * The table hands over a record's fields as separate props, and this gathers them into the single
 * item that the group expects. It serves tile groups and card groups alike, since the group
 * component looks at which fields are present.
 */
const Group = (item: ComponentProps<typeof MarketingTileGroup>['item']) => (
  <MarketingTileGroup item={item} style={{ px: '4' }} />
);

const Heading = ({ children }: { children: string }) => (
  <Text variant="headingS" accessibilityRole="header" px="4" py="2">
    {children}
  </Text>
);

interface SignpostProps {
  /**
   * Limited to the names of existing icons, so the lookup in Signpost can't come up empty for a
   * name that compiles.
   */
  icon: keyof typeof PictorialIcons;
  title: string;
  body: string;
  route: Route;
}

/** A card that leads to a screen with more. */
function Signpost({ icon, title, body, route }: SignpostProps) {
  // Navigation goes through a typed Route rather than a link target, as the destinations are fixed
  // in code and don't come from content.
  const { navigate } = useNavigation();
  const Icon = PictorialIcons[icon];
  return (
    <QuickAction
      mx="4"
      accessibilityRole="button"
      leftSection={<Icon mr="2" />}
      _middleSectionContainer={{ alignItems: 'stretch' }}
      onPress={() => navigate(route)}
    >
      <Text variant="headingXs">{title}</Text>
      <Text variant="bodyS" color="secondary_1">
        {body}
      </Text>
    </QuickAction>
  );
}

function Offers() {
  const { getLocalizedStringById } = useLocalization();
  // The hook stands first in the condition so that it runs on every render. For signed-out guests
  // the heading disappears along with the list.
  if (!useAuthContext().isAuthenticated || !BRAND_ALLOWED_OFFERS_ON_HOMEPAGE) return null;
  return (
    <>
      <Heading>{getLocalizedStringById('discoverOffersHeading')}</Heading>
      <OffersAndChallenges offerListProps={{ layout: 'carousel' }} />
    </>
  );
}

function RecentItems() {
  const { getLocalizedStringById } = useLocalization();
  // Read on its own line and not inside the condition below, where a short circuit could skip the
  // hook.
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_HOME_PAGE_RECENT_ITEMS);
  // The availability hook must stay on the left of the ||. With the flag first, a switched-off
  // flag would skip the hook and change the hook order between renders.
  if (!useRecentItemsAvailable() || !isEnabled) return null;
  return (
    <>
      <Heading>{getLocalizedStringById('recentItems')}</Heading>
      <RecentItemsCarousel locationName="Home Page" />
    </>
  );
}

/**
 * Shows the welcome text from the content, or the general rewards title when that is null or
 * missing. An empty string counts as a title.
 */
function Points({ welcomeText }: KelmsRewardsPointsSectionFragment) {
  const { getLocalizedStringById: text, getLocalizedStringByIdWithValues } = useLocalization();
  // Undefined as long as there are no loyalty details, which leads to the zero points text.
  const points = useLoyaltyActiveCard().loyaltyDetails?.points;
  const body =
    typeof points === 'number'
      ? getLocalizedStringByIdWithValues('discoverPoints', { points })
      : text('rewardsWidgetZeroPoints');
  return (
    <Signpost
      icon="Donut"
      title={welcomeText?.locale ?? text('rewards')}
      body={body}
      route={ROUTES.KELMS_REWARDS.ROOT}
    />
  );
}

/**
 * Leads to the same route as Points, but with fixed texts and without reading the loyalty card.
 */
function Rewards() {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <Signpost
      icon="Gifts"
      title={text('discoverRewardsTitle')}
      body={text('discoverRewardsBody')}
      route={ROUTES.KELMS_REWARDS.ROOT}
    />
  );
}

/**
 * Unlike Offers, this doesn't look at sign-in. Were the constant false, the component would return
 * false, which React renders as nothing.
 */
function LockedOffers() {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    BRAND_ALLOWED_OFFERS_ON_HOMEPAGE && (
      <Signpost
        icon="Offers"
        title={text('discoverLockedOffersTitle')}
        body={text('discoverLockedOffersBody')}
        route={ROUTES.OFFERS}
      />
    )
  );
}

/**
 * Opens the same route as the locked offers card; the two differ in icon and text.
 */
function Quests() {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <Signpost
      icon="Games"
      title={text('discoverQuestsTitle')}
      body={text('discoverQuestsBody')}
      route={ROUTES.OFFERS}
    />
  );
}

function LiftTheLid() {
  const { getLocalizedStringById: text } = useLocalization();
  // The flag hook is evaluated on every render, and the card exists just while the flag is on.
  return useFlag(LaunchDarklyFlag.ENABLE_LTLD) ? (
    <Signpost icon="Lltw" title={text('lltw')} body={text('discoverLiftTheLidBody')} route={ROUTES.LLTW} />
  ) : null;
}

/** The props of each component are the fields of its record. */
export const sectionsByKind: Record<SectionKind, ComponentType<never>> = {
  Alert: AlertSection,
  Hero,
  MainHero: Hero,
  MarketingTileGroup: Group,
  MarketingCardGroup: Group,
  OffersSection: Offers,
  LockedOffers,
  RecentItems,
  RewardsSection: Rewards,
  LiftTheLidSection: LiftTheLid,
  QuestsSection: Quests,
  KelmsRewardsPointsSection: Points,
};
