/*
 * Draws the buttons under the landing page's header. A signed-in user gets the roll button with
 * the count of rolls left, plus a share button; anyone else gets one button that leads to sign-up.
 * `HeaderButtons` makes that choice and spreads its remaining props into the parts, so one flat
 * set of props feeds them.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Icon, Pressable, Text } from '@/universal-components';
import { blockStyles } from '../../gameplay-kit/blockStyles';
import { GameplayButton } from '../../gameplay-kit/buttons';
import { Content, displayFont } from '../../gameplay-kit/parts';

const MobileButtonContainer = Box.withConfig({ my: '2', maxWidth: '90%' });
const DesktopButtonContainer = Box.withConfig({ alignItems: 'flex-start' });
/**
 * Black display text, used both as a plain label for the gold sign-up button and, through `label`,
 * for the roll button's block content, so that the two look alike.
 */
const Label = Text.withConfig({ ...displayFont, fontSize: 18, mt: '1px', color: Styles.color.black });
const label = blockStyles({ normal: Label });

interface RollButtonProps {
  initiateGameplayRoll: () => void;
  rollButtonLabel: unknown;
  /**
   * May be undefined, which is treated like 0: the button is disabled and the spoken text counts
   * no rolls.
   */
  rollsRemaining?: number;
  timelineIsLoading: boolean;
}

function RollButton({
  initiateGameplayRoll,
  rollButtonLabel,
  rollsRemaining,
  timelineIsLoading,
}: RollButtonProps) {
  const { formatMessage } = useIntl();
  // Goes into the accessibility label after the button's name and a comma, but is left out while
  // the timeline loads, because the count is not settled then and a premature "0" would be read
  // aloud.
  const rollsLeft = formatMessage({ id: 'ltldRollsLeft' }, { rolls: rollsRemaining ?? 0 });
  // Block content cannot be read out as it is, so the accessibility label uses its plain text,
  // while the visible label keeps the formatted blocks.
  const name = blockContentToPlainText(rollButtonLabel);
  // Pressable just when there is at least one roll and the timeline has loaded: 2 rolls while
  // loading is disabled, 0 rolls after loading is disabled, 2 rolls after loading is enabled. The
  // arrow function around `initiateGameplayRoll` keeps the press event from being passed on as an
  // argument.
  return (
    <GameplayButton
      isRollButton
      testID="lltw-roll-now-button"
      accessibilityLabel={timelineIsLoading ? name : `${name}, ${rollsLeft}`}
      eventName={CustomEventNames.LTLD_BUTTON_CLICK_ROLL_NOW_LANDING_PAGE_ENTER_GAMEPLAY}
      rollsRemaining={rollsRemaining}
      isDisabled={!rollsRemaining || timelineIsLoading}
      isLoading={timelineIsLoading}
      onPress={() => initiateGameplayRoll()}
    >
      <SanityBlockRenderer content={rollButtonLabel} blockContentOverrides={label} />
    </GameplayButton>
  );
}

interface AuthButtonProps {
  gamePlayUnauthButtonVariant?: string | null;
  gamePlayUnauthButtonText?: string | null;
}

function AuthButton({ gamePlayUnauthButtonVariant, gamePlayUnauthButtonText }: AuthButtonProps) {
  const { navigate } = useNavigation();
  // Shared by both looks below, so the test id and the destination stay the same whichever one the
  // content picks.
  const button = { testID: 'lltw-login-to-play-button', onPress: () => navigate(routes.signUp) };
  // The comparison is exact: `'GOLD'` gives the gameplay button without a roll count, while null,
  // undefined or another value gives the inverse action button.
  return gamePlayUnauthButtonVariant === 'GOLD' ? (
    <GameplayButton isRollButton hasRollCount={false} {...button}>
      <Label>{gamePlayUnauthButtonText}</Label>
    </GameplayButton>
  ) : (
    <ActionButton variant={ActionButtonVariants.INVERSE} {...button}>
      {gamePlayUnauthButtonText}
    </ActionButton>
  );
}

interface ShareButtonProps {
  shareYourRollsLinkText?: string | null;
  onSharePress?: () => void;
}

function ShareButton({
  showShareButton,
  shareYourRollsLinkText,
  onSharePress,
}: ShareButtonProps & { showShareButton: boolean }) {
  // `HeaderButtons` passes `isAuthenticated` as this flag, so signed-out visitors get no share
  // button.
  if (!showShareButton) return null;
  return (
    <Pressable
      testID="lltw-share-roll-button"
      accessibilityRole="button"
      width="full"
      minHeight="44px"
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      onPress={onSharePress}
    >
      <Content bold underline mr="2">
        {shareYourRollsLinkText}
      </Content>
      <Icon name="mci:share" size="5" color={Styles.color.white} aria-hidden />
    </Pressable>
  );
}

/**
 * A flat union of the parts' props: the caller supplies the texts for both the signed-in and the
 * signed-out state, and the part that is drawn picks its own.
 */
type HeaderButtonsProps = RollButtonProps &
  AuthButtonProps &
  ShareButtonProps & { isMobile: boolean; isAuthenticated: boolean };

export function HeaderButtons({ isMobile, isAuthenticated, ...props }: HeaderButtonsProps) {
  // Picks between two components defined at module level. Defining a container in here instead
  // would give React a new type on every render and remount the button.
  const ButtonContainer = isMobile ? MobileButtonContainer : DesktopButtonContainer;
  return (
    <>
      <ButtonContainer>
        {isAuthenticated ? <RollButton {...props} /> : <AuthButton {...props} />}
      </ButtonContainer>
      <ShareButton showShareButton={isAuthenticated} {...props} />
    </>
  );
}
