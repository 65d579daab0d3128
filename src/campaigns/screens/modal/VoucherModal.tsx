/*
 * Shows the reward behind one voucher card, with its picture, blurb and redemption code. The
 * event's timeline is fetched and handed, with the card's reference id, to the gameplay machine,
 * whose context then supplies a prize id and an email. The prize id picks the reward out of the
 * campaign content, and the email is filled into the blurb. While the machine is in
 * `timeline_loading` the modal shows a waiting state, or a notice with a retry when the fetch has
 * failed.
 */
import { useIntl } from 'react-intl';
import { useGetLoyaltyLiftTheLidTimelineEventsQuery } from '@/api/main/generated/liftTheLid.hooks';
import { logFailure } from '@/core/logging/logFailure';
import { getLocaleTextBlock, parseSanityBlockMultipleValues } from '@/loyalty/model/blockContent';
import { GameplayPrizeCode } from '../../gameplay-kit/GameplayPrizeCode';
import { HeaderBlockContent, Layout } from '../../gameplay-kit/parts';
import { HeaderToUpperCase, RewardStyledPicture, useDelayedFadeIn } from '../../gameplay-kit/rewardParts';
import { findReward } from '../../model/content';
import { useDetermineEventId } from '../../useDetermineEventId';
import { useGameplayMachine } from '../../useGameplayMachine';
import { useLiftTheLid } from '../../useLiftTheLid';
import { Notice, Waiting } from '../Notice';

/**
 * One shared array, so that a response without events hands the machine the same reference on
 * every render instead of a fresh `[]`.
 */
const noEvents: never[] = [];

export interface VoucherCard {
  eventReferenceId?: string;
  redemptionCode?: string;
}

export function VoucherModal({ cardData }: { cardData?: VoucherCard }) {
  const { formatMessage } = useIntl();
  const content = useLiftTheLid();
  const fadeIn = useDelayedFadeIn();
  const { data, error, loading, refetch } = useGetLoyaltyLiftTheLidTimelineEventsQuery({
    variables: { eventId: useDetermineEventId() },
    fetchPolicy: 'network-only',
  });
  // `events` is undefined until a response arrives, which keeps "not fetched yet" apart from
  // "fetched, but empty"; the second case falls back to `noEvents`.
  const { context, current } = useGameplayMachine({
    rollReferenceId: cardData?.eventReferenceId,
    events: data && (data.getLoyaltyLiftTheLidTimelineEvents?.events ?? noEvents),
  });

  // The hooks must stay above this early return, because React needs the same hooks in the same
  // order on every render.
  if (!content) return null;
  if (current.matches('timeline_loading')) {
    // The rejection is caught and logged here, since a failed retry would otherwise surface as an
    // unhandled promise rejection. The notice needs an error with no request under way; while
    // `loading` is true an earlier error is covered by the waiting state.
    const retry = () => refetch().catch(logFailure('A voucher’s timeline could not be read', 'warn'));
    return error && !loading ? <Notice messageId="ltldTimelineFailed" onRetry={retry} /> : <Waiting />;
  }
  // A context without a prize and a prize that `findReward` does not find in the content both end
  // in the same notice.
  const reward = context.prize ? findReward(content, context.prize.id) : undefined;
  if (!reward) return <Notice messageId="ltldNoPrize" />;

  const blurb = parseSanityBlockMultipleValues(getLocaleTextBlock(reward, 'allSetBlurbBlock'), {
    email: context.email,
  });
  return (
    <Layout height="auto" flexGrow={1} py="6" justifyContent="space-evenly">
      <HeaderToUpperCase>{formatMessage({ id: 'ltldClaimVoucherHeader' })}</HeaderToUpperCase>
      <HeaderBlockContent px="4" content={blurb} />
      <RewardStyledPicture
        fadeIn={fadeIn}
        image={reward.image?.locale?.app}
        alt={reward.rewardName?.locale ?? ''}
      />
      <GameplayPrizeCode
        code={cardData?.redemptionCode}
        rewardKey={reward.key ?? undefined}
        description={getLocaleTextBlock(reward, 'rewardCodeDescription')}
      />
    </Layout>
  );
}
