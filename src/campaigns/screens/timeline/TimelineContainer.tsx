/*
 * Shows a guest's roll events as cards under the campaign's header, either in full or cut short
 * for the landing page. Events and sign-in state come in as props, while the campaign's content,
 * the summary and the loading state come from the tabs context. The events are turned into cards
 * first, and what follows, such as the cut, the button and the closing text, goes by the number of
 * cards and not of events.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { LOCALE_DATA } from '@/core/locale/localeData';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Picture from '@/ui/picture/Picture';
import { BAND_COLOR } from '../../gameplay-kit/colors';
import { type LiftLidTabsContextValue, useLiftLidTabsContext } from '../../liftLidTabsContext';
import { LTLD_SECTION } from '../../model/constants';
import type { LiftTheLid } from '../../model/content';
import type { TimelineEvent } from '../../model/rolls';
import { timelineEventProxy, timelineReduceProxy } from '../../model/timelineCards';
import { TimelineTextProxy } from '../../model/timelineTextProxy';
import { CardContainer } from './CardContainer';
import {
  Container,
  Header,
  HeaderBox,
  HeaderContainer,
  NoCardText,
  SubHeader,
  TextContainer,
} from './timelineParts';

/**
 * With five cards the landing page shows three and the button to the full timeline. With exactly
 * three it shows them all and no button, as the check is for more than this number.
 */
const CARDS_ON_LANDING = 3;

/**
 * Builds a card model from each event, then passes the whole list through `timelineReduceProxy`,
 * so the result needn't match the events one to one.
 */
function useCards(events: readonly TimelineEvent[], { timelineEntries }: LiftTheLid) {
  const { formatMessage } = useIntl();
  const { locale } = useLocale();
  // Shared by all events of a render. Prizes are looked up by key, so of two entries with the same
  // key the later one wins, and missing entries give an empty map.
  const source = {
    prizeMap: Object.fromEntries((timelineEntries ?? []).map((entry) => [entry.key, entry])),
    dateFormat: LOCALE_DATA[locale]?.dateFormat,
    detailsText: formatMessage({ id: 'details' }),
    claimedText: formatMessage({ id: 'ltldClaimed' }),
    sharedText: formatMessage({ id: 'ltldSharedLinks' }),
    viewText: formatMessage({ id: 'ltldView' }),
    activatedText: formatMessage({ id: 'activated' }),
    redeemedText: formatMessage({ id: 'ltldRedeemed' }),
  };
  return timelineReduceProxy(events.map((event) => timelineEventProxy({ ...source, event })));
}

interface TimelineContainerProps
  extends Pick<
    LiftLidTabsContextValue,
    'setActiveSection' | 'startGameplay' | 'timeline' | 'isAuthenticated'
  > {
  /** On the play-now page only the newest cards show. */
  onLanding?: boolean;
}

export function TimelineContainer({
  setActiveSection,
  startGameplay,
  timeline,
  isAuthenticated,
  onLanding = false,
}: TimelineContainerProps) {
  const { liftTheLid, timelineSummary, timelineIsLoading } = useLiftLidTabsContext();
  const rollEarningPeriod = useFlag(LaunchDarklyFlag.LLTW_EARNING_PERIOD);
  const texts = new TimelineTextProxy({ ...liftTheLid, rollEarningPeriod });
  const { header, subHeader, subHeaderEarningPeriodEnded } = texts.headerText;
  const events = timeline.getLoyaltyLiftTheLidTimelineEvents?.events;
  const cards = useCards(events ?? [], liftTheLid);
  // An empty list is truthy, so a guest without events still counts as known. A signed-in guest
  // whose events or summary are missing is passed on as failed, which can be so while
  // `timelineIsLoading` is still true. For a signed-out guest `hasFailed` stays false.
  const isKnown = Boolean(events && timelineSummary.getLoyaltyLiftTheLidTimelineEventSummary);

  return (
    <Container bg={BAND_COLOR} testID="lltw-timeline">
      <HeaderContainer>
        <HeaderBox>
          <Header mt={onLanding ? '4' : '0'} content={header} />
        </HeaderBox>
        <SubHeader content={subHeader} />
      </HeaderContainer>
      <CardContainer
        cards={onLanding ? cards.slice(0, CARDS_ON_LANDING) : cards}
        isLoading={timelineIsLoading}
        hasFailed={isAuthenticated && !isKnown}
        noDataContent={texts.noDataContent}
        startGameplay={startGameplay}
      />
      {onLanding && cards.length > CARDS_ON_LANDING && (
        <ActionButton
          mt="4"
          variant={ActionButtonVariants.OUTLINE}
          onPress={() => setActiveSection(LTLD_SECTION.TIMELINE)}
        >
          {texts.buttonText}
        </ActionButton>
      )}
      {cards.length > 0 && Boolean(subHeaderEarningPeriodEnded) && (
        <TextContainer>
          <NoCardText content={subHeaderEarningPeriodEnded} />
          <Picture image={texts.imageEarningPeriodEnded} width={120} height={120} />
        </TextContainer>
      )}
    </Container>
  );
}
