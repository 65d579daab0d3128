/*
 * Draws what stands in for the timeline's cards when there are none to show: one view for an error
 * and one for a lack of data. The error view gets its texts from its caller and leads to the store
 * locator. The other picks its content by whether the guest is signed in, then draws both cases
 * through the same layout.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useRoutes } from '@/content/useRoutes';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { createTextBlock } from '@/loyalty/model/blockContent';
import ActionButton from '@/ui/buttons/ActionButton';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Header, Text } from '@/universal-components';
import { blockStyles } from '../../gameplay-kit/blockStyles';
import type { NoDataContent } from '../../model/timelineTextProxy';
import { useLiftTheLid } from '../../useLiftTheLid';

interface ErrorContent {
  buttonText: string;
  image?: ContentImage | null;
  imageAlt: string;
  text?: string;
}

/**
 * The heading is left out when `text` is missing or empty, but the button is drawn in any case.
 */
export function ErrorData({
  errorContent: { buttonText, image, imageAlt, text },
}: {
  errorContent: ErrorContent;
}) {
  const { navigate } = useNavigation();
  const { getLocalizedRouteForPath } = useRoutes();
  return (
    <Box flexGrow={1} alignItems="center">
      <Picture image={image} alt={imageAlt} width={140} height={140} />
      {text ? (
        <Header variant="headerFour" textAlign="center">
          {text}
        </Header>
      ) : null}
      <ActionButton mt="5" onPress={() => navigate(outsidePath(getLocalizedRouteForPath('store-locator')))}>
        {buttonText}
      </ActionButton>
    </Box>
  );
}

/**
 * The base of all three paragraph styles below: a change of its size or line height reaches `h4`
 * and `p` too, which add only their own differences.
 */
const Normal = Text.withConfig({ fontSize: 'md', lineHeight: '26px', textAlign: 'center' });
const paragraphs = blockStyles({
  normal: Normal,
  h4: Normal.withConfig({ fontWeight: 'bold' }),
  p: Normal.withConfig({ mt: '2', width: '70%', alignSelf: 'center' }),
});

export function NoData({ noDataContent }: { noDataContent: NoDataContent }) {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const content = useLiftTheLid();
  // Both branches must yield the same four members. For a signed-in guest, `text` and `to` are
  // added to the caller's content. For a signed-out one, the plain message is wrapped by
  // `createTextBlock`, because the renderer below takes blocks. Until the campaign's content has
  // come, that branch has no image and the picture's box is left out.
  const { image, text, buttonText, to } = isAuthenticated
    ? { ...noDataContent, text: noDataContent.textBlock?.localeRaw, to: ROUTES.MENU.MAIN }
    : {
        image: content?.emptyTimelineImage?.locale?.kiosk,
        text: createTextBlock([{ text: formatMessage({ id: 'lltwUnauthHcTimelineText' }) }]),
        buttonText: formatMessage({ id: 'lltwUnauthHcTimelineButton' }),
        to: routes.signUp,
      };
  return (
    <Box width="full" alignItems="center">
      {image && (
        <Box
          testID="no-data-container"
          width={isAuthenticated ? '80%' : '40'}
          maxWidth="220px"
          aspectRatio={1}
        >
          <Picture image={image} alt={noDataContent.imageAlt} width="full" height="full" />
        </Box>
      )}
      <SanityBlockRenderer p="6" content={text} blockContentOverrides={paragraphs} />
      {buttonText !== '' && <ActionButton to={to}>{buttonText}</ActionButton>}
    </Box>
  );
}
