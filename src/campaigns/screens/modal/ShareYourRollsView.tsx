/*
 * Draws the page for sharing rolls: the texts, a counter with two step buttons, the button that
 * makes a link, and the links made so far. It keeps no state: a step button passes the next count
 * to `setRollsToShare`, and the new value comes back as a prop. The limits of the count are
 * enforced here, by disabling buttons, and not in the caller's setter.
 */
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { HStack, Icon, Pressable, VStack } from '@/universal-components';
import { GameplayButton, type GameplayButtonProps } from '../../gameplay-kit/buttons';
import { PaperAirplane } from './PaperAirplane';
import { SharedRoll } from './SharedRoll';
import {
  Description,
  DividerBar,
  HeaderWrapper,
  PaperAirplaneContainer,
  ShareControlsContainer,
  ShareCountDisclaimer,
  ShareCountHeader,
  ShareHeader,
  SubHeader,
} from './shareParts';

/**
 * The height is a default, as props given by the caller come after it.
 */
const GameplayButtonStyled = (props: GameplayButtonProps) => <GameplayButton height={48} {...props} />;

interface StepButtonProps {
  icon: 'add' | 'remove';
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * `isDisabled` dims the button and also reaches the `Pressable` through the spread, so the look
 * and the behaviour can't drift apart. The icon is hidden from screen readers, which leaves
 * `label` as the button's only name.
 */
const StepButton = ({ icon, label, ...props }: StepButtonProps) => (
  <Pressable
    size="48px"
    rounded="full"
    alignItems="center"
    justifyContent="center"
    bg={Styles.color.white}
    opacity={props.isDisabled ? 0.4 : 1}
    accessibilityRole="button"
    accessibilityLabel={label}
    {...props}
  >
    <Icon variant={icon} size="6" color={Styles.color.primary} aria-hidden />
  </Pressable>
);

interface ShareYourRollsViewProps {
  youHaveText: string;
  rollToText: string;
  shareText: string;
  /**
   * Raw content, handed on unread to the part that renders it, as are the other two fields of type
   * unknown.
   */
  textBlock: unknown;
  howManyTextBlock: unknown;
  buttonText: string;
  disclaimer: unknown;
  rollsRemaining: number;
  rollsToShare: number;
  setRollsToShare: (count: number) => void;
  rollCountText: string;
  /**
   * Shown in reverse, with the last entry on top. The list is copied first, because `reverse`
   * works in place and would change the caller's array. The token is the key, so it must be
   * unique; it also keeps an open question with its own link when another link is added above.
   */
  sharedRollsTokens: readonly { token: string; count: number }[];
  shareRollsMutationLoading: boolean;
  handleSharePress: () => void;
  handleCloseModal: () => void;
}

export function ShareYourRollsView(props: ShareYourRollsViewProps) {
  const {
    rollsRemaining,
    rollsToShare,
    setRollsToShare,
    sharedRollsTokens,
    shareRollsMutationLoading: isSharing,
  } = props;
  const { formatMessage } = useIntl();
  // With 3 rolls left, the plus button stops at 3. If a refetch then lowers the rest to 2, the
  // button that makes a link is disabled, since 3 is more than 2, until the user steps down; the
  // minus button still works for that. While a request runs, the step buttons are disabled too, so
  // the count on the screen remains the one that was sent.
  return (
    <VStack px="4" pb="6" space="4">
      <HeaderWrapper>
        <SubHeader>{props.youHaveText}</SubHeader>
        <ShareHeader>{`${props.rollToText} ${props.shareText}`}</ShareHeader>
        <Description content={props.textBlock} />
        {sharedRollsTokens.length === 0 && (
          <PaperAirplaneContainer>
            <PaperAirplane />
          </PaperAirplaneContainer>
        )}
      </HeaderWrapper>
      <ShareControlsContainer>
        <ShareCountHeader content={props.howManyTextBlock} />
        <HStack alignItems="center">
          <StepButton
            icon="remove"
            label={formatMessage({ id: 'ltldOneRollFewer' })}
            isDisabled={isSharing || rollsToShare <= 0}
            onPress={() => setRollsToShare(rollsToShare - 1)}
          />
          <SubHeader minWidth="112px" aria-live="polite">
            {props.rollCountText}
          </SubHeader>
          <StepButton
            icon="add"
            label={formatMessage({ id: 'ltldOneRollMore' })}
            isDisabled={isSharing || rollsToShare >= rollsRemaining}
            onPress={() => setRollsToShare(rollsToShare + 1)}
          />
        </HStack>
        <GameplayButtonStyled
          isLoading={isSharing}
          isDisabled={isSharing || rollsToShare < 1 || rollsToShare > rollsRemaining}
          onPress={props.handleSharePress}
        >
          {props.buttonText}
        </GameplayButtonStyled>
        <ShareCountDisclaimer content={props.disclaimer} />
      </ShareControlsContainer>
      {sharedRollsTokens.length > 0 && <DividerBar />}
      {[...sharedRollsTokens].reverse().map(({ token, count }) => (
        <SharedRoll
          key={token}
          token={token}
          numberOfRollsShared={count}
          handleCloseModal={props.handleCloseModal}
        />
      ))}
    </VStack>
  );
}
