/*
 * Draws three message bodies for the campaign modal: a bad share link, shared rolls that were
 * received, and a locked-out user. The first two leave through one common hook, which closes the
 * modal and then navigates to the campaign's landing page. The lockout message has no such exit
 * and links to the base route instead. Wording comes partly from the campaign content and partly
 * from the app's translations.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import ActionButton from '@/ui/buttons/ActionButton';
import Picture from '@/ui/picture/Picture';
import { Box, VStack } from '@/universal-components';
import { blockStyles } from '../../gameplay-kit/blockStyles';
import { GameplayButton } from '../../gameplay-kit/buttons';
import { Body, BodyBlockContent, Header, SmallerHeader, Subheader } from '../../gameplay-kit/parts';
import { SanityBlockContent } from '../../gameplay-kit/SanityBlockContent';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useLocalizedUrls } from '../../useLocalizedUrls';
import { PaperAirplane } from './PaperAirplane';

export interface ClosingContentProps {
  /** The modal's section setter: null closes it. */
  setIsModalOpen: (section: null) => void;
}

/**
 * Common frame of the three messages. `flexGrow` lets it take up the free height, so that the
 * content sits in the middle of the modal.
 */
const Column = VStack.withConfig({
  flexGrow: 1,
  p: '8',
  space: '6',
  alignItems: 'center',
  justifyContent: 'center',
});

/**
 * Renders `h1` blocks as the large header, and `h2` and unstyled blocks alike as the subheader.
 * Built once at module level, so the mapping keeps its identity between renders.
 */
const headings = blockStyles({ h1: Header, h2: Subheader, normal: Subheader });

/** Closes the modal, and puts the campaign in the place of the link's screen. */
function useLeaveForLandingPage({ setIsModalOpen }: ClosingContentProps) {
  const { navigate } = useNavigation();
  const { liftTheLidLandingPageUrl } = useLocalizedUrls();
  // The hook returns the press handler rather than acting itself, so nothing closes or navigates
  // during render. `popCurrent` is what takes the link's screen off the stack; without it, going
  // back would lead to the link again.
  return () => {
    setIsModalOpen(null);
    navigate(liftTheLidLandingPageUrl, { popCurrent: true });
  };
}

export function InvalidLink(props: ClosingContentProps) {
  const content = useLiftTheLid();
  const leave = useLeaveForLandingPage(props);
  // Without campaign content there is no text or button label to show, so nothing is drawn. Both
  // hooks above have to run before this return.
  if (!content) return null;
  // The image is optional: its box is left out when the locale has no `app` asset, and a missing
  // description becomes an empty alt text.
  const picture = content.sharedLandingBadLinkImage?.locale;
  return (
    <Column testID="invalid-link-content-container">
      <SanityBlockRenderer
        content={content.sharedLandingBadLinkHeaderBlock?.localeRaw}
        blockContentOverrides={headings}
      />
      <BodyBlockContent content={content.sharedLandingBadLinkTextBlock?.localeRaw} />
      {picture?.app && (
        <Box testID="invalid-link-picture-container">
          <Picture image={picture.app} alt={picture.imageDescription ?? ''} width={90} height={90} />
        </Box>
      )}
      <GameplayButton width="240px" onPress={leave}>
        {blockContentToPlainText(content.sharedLandingBadLinkButtonBlock?.localeRaw)}
      </GameplayButton>
    </Column>
  );
}

/**
 * `numberOfRollsShared` is split off for the header message, and the remaining props go unchanged
 * to the leaving hook. The text comes from translations, so this message does not wait for
 * campaign content as `InvalidLink` does.
 */
export function SharedRollsModal({
  numberOfRollsShared,
  ...props
}: ClosingContentProps & { numberOfRollsShared: number }) {
  const { formatMessage } = useIntl();
  const leave = useLeaveForLandingPage(props);
  return (
    <Column>
      <PaperAirplane />
      <SmallerHeader>
        {formatMessage({ id: 'acceptRollsModalHeader' }, { numberOfRollsShared })}
      </SmallerHeader>
      <Body>{formatMessage({ id: 'acceptRollsModalBody' })}</Body>
      <GameplayButton onPress={leave}>{formatMessage({ id: 'continue' })}</GameplayButton>
    </Column>
  );
}

/**
 * Takes no setter, so this component cannot close the modal itself; its button goes to
 * `routes.base`. Missing content does not stop the render: the frame and the button appear with
 * their texts empty.
 */
export function LockoutModal() {
  const content = useLiftTheLid();
  const picture = content?.lockoutScreenImage?.locale;
  return (
    <Column>
      <SanityBlockContent centered content={content?.lockoutScreenTextBlock?.localeRaw} />
      <Picture
        image={picture?.app}
        alt={picture?.imageDescription ?? ''}
        objectFitContain
        width={220}
        height={220}
      />
      <ActionButton fullWidth to={routes.base}>
        {content?.lockoutScreenButtonText?.locale}
      </ActionButton>
    </Column>
  );
}
