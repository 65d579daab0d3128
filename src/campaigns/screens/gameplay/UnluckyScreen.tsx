/*
 * Shows the result of a roll that won nothing: a heading, a text, a picture and a button to go on.
 * The outer component reads the campaign's content and hands it to the view, which fills gaps in
 * the texts with its English defaults.
 */
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { GameplayWhiteButton } from '../../gameplay-kit/buttons';
import { Body, Cta, Header, isShortWindow, Layout, ScrollingBody } from '../../gameplay-kit/parts';
import { useLiftTheLid } from '../../useLiftTheLid';
import { LOSING_PICTURE_WIDTH } from './picturesAhead';

interface UnluckyScreenProps {
  onNext?: () => void;
  isLoading?: boolean;
}

interface ViewProps extends UnluckyScreenProps {
  headingText?: string;
  headingSubtitleText?: string;
  buttonText?: string;
  prizeImage?: ContentImage | null;
}

export function UnluckyScreenView({
  headingText = 'Sorry, not your lucky cup',
  headingSubtitleText = 'You didn’t win this time... but wait! Continue for your chance at another prize.',
  buttonText = 'Continue',
  prizeImage,
  isLoading,
  onNext,
}: ViewProps) {
  // The width is shared with `usePrefetchedResult`, which fetches this picture early. With a
  // different width here, the address could differ and the picture would load again.
  return (
    <Layout>
      <Header testID="daily-draw-screen">{headingText}</Header>
      <ScrollingBody>
        <Body px="4">{headingSubtitleText}</Body>
        <Picture
          image={prizeImage}
          alt="unlucky prize picture"
          width={LOSING_PICTURE_WIDTH}
          height={isShortWindow ? 190 : 350}
        />
      </ScrollingBody>
      <Cta>
        <GameplayWhiteButton width="75%" isLoading={isLoading} onPress={onNext}>
          {buttonText}
        </GameplayWhiteButton>
      </Cta>
    </Layout>
  );
}

export function UnluckyScreen(props: UnluckyScreenProps) {
  const content = useLiftTheLid();
  if (!content) return null;
  // Default parameters stand in for undefined but not for null, so `?? undefined` turns a null
  // text into a missing one. Without it, null would reach the view and leave the heading or the
  // button blank.
  return (
    <UnluckyScreenView
      headingText={content.losingScreenTitle?.locale ?? undefined}
      headingSubtitleText={content.losingScreenSubtitle?.locale ?? undefined}
      buttonText={content.losingScreenButtonText?.locale ?? undefined}
      prizeImage={content.losingScreenImage?.locale?.app}
      {...props}
    />
  );
}
