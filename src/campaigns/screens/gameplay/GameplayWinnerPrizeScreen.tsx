/*
 * Shows the guest what they have won and leads on to the next step. `GameplayWinnerPrizeScreen`
 * fetches the reward's texts and picture from the campaign's content, and the view lays them out.
 * The view also works alone, with little more than a heading and a button, for a prize that the
 * content doesn't describe.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { getLocaleTextBlock, parseSanityBlockMultipleValues } from '@/loyalty/model/blockContent';
import type { ContentImage } from '@/ui/picture/imageAsset';
import { GameplayWhiteButton } from '../../gameplay-kit/buttons';
import { ContentWrapper, Cta, Header, Layout, ScrollingBody } from '../../gameplay-kit/parts';
import {
  RewardStyledPicture,
  RewardYouWonBlockStyled,
  StyledSubtitle,
  useDelayedFadeIn,
} from '../../gameplay-kit/rewardParts';
import { TimelineEventType } from '../../model/constants';
import { findReward } from '../../model/content';
import { useLiftTheLid } from '../../useLiftTheLid';
import { usePrizeRefresh } from './usePrizeRefresh';

interface ViewProps extends PropsWithChildren {
  rewardKey?: string;
  headingText?: string;
  headingSubtitleText?: string | null;
  messageBlock?: unknown;
  prizeImage?: ContentImage | null;
  buttonText?: string;
  onNext?: () => void;
}

export function GameplayWinnerPrizeScreenView({
  rewardKey,
  headingText = 'Winner!',
  headingSubtitleText,
  messageBlock,
  prizeImage,
  buttonText = 'Button Text',
  onNext,
  children,
}: ViewProps) {
  const fadeIn = useDelayedFadeIn();
  const refreshPrize = usePrizeRefresh();
  // Starts the refresh and moves on without waiting for it, so a slow answer doesn't hold up the
  // guest.
  const next = () => {
    refreshPrize(rewardKey);
    onNext?.();
  };
  // A ballot gets neither heading nor subtitle, so its message block has to say everything.
  return (
    <Layout>
      <ScrollingBody>
        {rewardKey !== TimelineEventType.BALLOT && (
          <ContentWrapper mb="4">
            <Header>{headingText}</Header>
            <StyledSubtitle>{headingSubtitleText}</StyledSubtitle>
          </ContentWrapper>
        )}
        <RewardYouWonBlockStyled content={messageBlock} />
        {prizeImage && <RewardStyledPicture image={prizeImage} alt="prize picture" fadeIn={fadeIn} />}
        {children}
      </ScrollingBody>
      <Cta>
        <GameplayWhiteButton eventName={CustomEventNames.LTLD_BUTTON_CLICK_DONE_WITH_GAMEPLAY} onPress={next}>
          {buttonText}
        </GameplayWhiteButton>
      </Cta>
    </Layout>
  );
}

export function GameplayWinnerPrizeScreen({
  rewardKey = 'free-coffee',
  name = '',
  ...props
}: ViewProps & { name?: string }) {
  const { formatMessage } = useIntl();
  const content = useLiftTheLid();
  const reward = findReward(content, rewardKey);
  // Draws nothing at all without a reward, not even the button to go on. A caller has to check for
  // the reward first, as `Gameplay` does, and use the bare view instead.
  if (!content || !reward) return null;
  // The spread comes last, so a prop from the caller wins over the content. That includes an
  // explicit undefined, which brings back the view's default.
  return (
    <GameplayWinnerPrizeScreenView
      rewardKey={rewardKey}
      headingText={content.rewardsHeaderText?.locale ?? undefined}
      headingSubtitleText={content.rewardsHeaderSubtitleText?.locale}
      messageBlock={parseSanityBlockMultipleValues(getLocaleTextBlock(reward, 'rewardYouWonMessageBlock'), {
        name,
      })}
      prizeImage={reward.image?.locale?.app}
      buttonText={formatMessage({ id: 'next' })}
      {...props}
    />
  );
}
