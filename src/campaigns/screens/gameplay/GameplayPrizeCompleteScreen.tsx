/*
 * Closes a won round: it confirms the prize with its code and legal text, or offers another try
 * when the claim has failed. `GameplayPrizeCompleteScreen` looks up the reward and turns the
 * campaign's content into plain props. The view lays these out without reading the content itself,
 * and passes them on to `ClaimFailed` when there is no success to show.
 */
import { useIntl } from 'react-intl';
import { getLocaleTextBlock, parseSanityBlock } from '@/loyalty/model/blockContent';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box } from '@/universal-components';
import { GameplayWhiteButton } from '../../gameplay-kit/buttons';
import { GameplayPrizeCode } from '../../gameplay-kit/GameplayPrizeCode';
import { GameplayRewardsPoints } from '../../gameplay-kit/GameplayRewardsPoints';
import {
  Body,
  Container,
  Cta,
  Header,
  HeaderBlockContent,
  Layout,
  ScrollingBody,
  Subheader,
} from '../../gameplay-kit/parts';
import { RewardStyledPicture } from '../../gameplay-kit/rewardParts';
import { findReward, formatHeader, replaceKeyRegex } from '../../model/content';
import { isLoyaltyPointsPrize } from '../../model/prizes';
import { useLiftTheLid } from '../../useLiftTheLid';

const LegalBlock = HeaderBlockContent.withConfig({ textProps: { fontSize: 'sm' } });

/**
 * What the caller knows about the round. The view's props add the texts and pictures taken from
 * the content.
 */
interface ScreenProps {
  rewardKey: string;
  rewardCode?: string | null;
  /**
   * Filled into the confirmation texts where the editors left a place for it.
   */
  email: string;
  isLoading?: boolean;
  /** The prize's partner gets in touch by e-mail. */
  showContactText?: boolean;
  /**
   * Replaces the whole screen with the retry view, not just the button.
   */
  didPrizeClaimFail?: boolean;
  onNext?: () => void;
  onRestartPrizeClaim?: () => void;
}

interface ViewProps extends ScreenProps {
  headingText?: string;
  emailMessageText?: string;
  prizeImage?: ContentImage | null;
  prizeMessageText?: readonly unknown[];
  rewardCodeDescription?: unknown;
  bottomMessageBlock?: unknown;
  buttonText?: string;
  claimFailedHeadingText?: string;
  claimFailedButtonText?: string;
  isRewardsPoints?: boolean;
  cupImage?: ContentImage | null;
  cupImageAlt?: string;
}

/**
 * The view has already taken `headingText` and `buttonText` out of these props, so the failure
 * brings texts of its own. The defaults apply to undefined, not to null or ''.
 */
function ClaimFailed({
  claimFailedHeadingText = 'Hmmm... something went wrong. Please retry',
  claimFailedButtonText = 'Retry',
  ...props
}: ViewProps) {
  // The cup lies outside the layout's flow and ignores touches, so a press goes through to the
  // button even where the two overlap.
  return (
    <Layout testID="gameplay-prize-complete">
      <Box position="absolute" bottom="20" width="full" height="60%" maxHeight="500px" pointerEvents="none">
        <Picture image={props.cupImage} alt={props.cupImageAlt} width="full" height="full" />
      </Box>
      <Container>
        <Subheader>{claimFailedHeadingText}</Subheader>
        <LegalBlock content={props.bottomMessageBlock} />
      </Container>
      <Cta>
        <GameplayWhiteButton onPress={props.onRestartPrizeClaim}>{claimFailedButtonText}</GameplayWhiteButton>
      </Cta>
    </Layout>
  );
}

export function GameplayPrizeCompleteScreenView({
  headingText = "You're all set!",
  buttonText = 'Next',
  ...props
}: ViewProps) {
  // Comes first, so that a failed claim shows neither a code nor the success heading.
  if (props.didPrizeClaimFail) return <ClaimFailed {...props} />;
  const { prizeMessageText, prizeImage, isRewardsPoints } = props;
  // The reward's own message wins over the general e-mail text, which needs both `showContactText`
  // and a missing or empty message: true with [] shows the e-mail text, true with one block shows
  // the block. A points prize shows its points in place of a picture, even if it has one.
  return (
    <Layout testID="gameplay-prize-complete">
      <Header testID="prize-complete-screen">{headingText}</Header>
      <ScrollingBody>
        {props.showContactText && !prizeMessageText?.length ? (
          <Body>{props.emailMessageText}</Body>
        ) : (
          <HeaderBlockContent px="10" content={prizeMessageText} />
        )}
        {isRewardsPoints && <GameplayRewardsPoints />}
        {!isRewardsPoints && prizeImage && (
          <RewardStyledPicture image={prizeImage} alt="prize picture" fadeIn />
        )}
        <GameplayPrizeCode
          rewardKey={props.rewardKey}
          code={props.rewardCode}
          description={props.rewardCodeDescription}
        />
        <LegalBlock content={props.bottomMessageBlock} />
      </ScrollingBody>
      <Cta>
        <GameplayWhiteButton isLoading={props.isLoading} onPress={props.onNext}>
          {buttonText}
        </GameplayWhiteButton>
      </Cta>
    </Layout>
  );
}

export function GameplayPrizeCompleteScreen(props: ScreenProps) {
  const { rewardKey, email } = props;
  const { formatMessage } = useIntl();
  const content = useLiftTheLid();
  if (!content) return null;
  // May find nothing, since a prize can be claimed before the editors describe it. The optional
  // chains below then leave out the picture and the code's description, and the message is empty.
  const reward = findReward(content, rewardKey);
  // The first frame of the lid animation serves as the cup on the failure view.
  const cup = content.liftlidAnimationFrames?.[0]?.locale;
  // The spread comes first, so texts from the content replace props of the same name. The e-mail
  // is inserted through a function because `replace` gives patterns such as `$&` a meaning in a
  // plain string, and they may occur in an address. A missing failure heading becomes undefined to
  // let the default in `ClaimFailed` apply.
  return (
    <GameplayPrizeCompleteScreenView
      {...props}
      headingText={formatHeader(content.allSetHeaderText?.locale ?? '')}
      emailMessageText={(content.allSetEmailSentText?.locale ?? '').replace(
        replaceKeyRegex('email'),
        () => email,
      )}
      prizeImage={reward?.image?.locale?.app}
      prizeMessageText={parseSanityBlock(
        getLocaleTextBlock(reward, 'allSetBlurbBlock') ?? [],
        'email',
        email,
      )}
      rewardCodeDescription={reward?.rewardCodeDescription?.localeRaw}
      bottomMessageBlock={content.allSetLegalBlock?.localeRaw}
      buttonText={formatMessage({ id: 'next' })}
      claimFailedHeadingText={content.allSetClaimFailedHeaderText?.locale ?? undefined}
      claimFailedButtonText={formatMessage({ id: 'retry' })}
      isRewardsPoints={isLoyaltyPointsPrize(rewardKey)}
      cupImage={cup?.app}
      cupImageAlt={cup?.imageDescription ?? ''}
    />
  );
}
