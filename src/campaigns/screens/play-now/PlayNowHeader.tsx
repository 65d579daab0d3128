/*
 * Prepares what the landing header shows and leaves the layout to `PlayNowHeaderView`. It chooses
 * texts by sign-in state, counts the remaining rolls for the current event, and builds the buttons
 * as an element that the view places. On the way it also records this page as the place to return
 * to after signing in.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useRoute } from '@/core/navigation/useRoute';
import { useAuthContext } from '@/identity/authContext';
import { createTextBlock } from '@/loyalty/model/blockContent';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import type { LiftLidTabsContextValue as Tabs } from '../../liftLidTabsContext';
import { LtldModalSectionTypes } from '../../model/constants';
import { determineRemainingRollsCount } from '../../model/rolls';
import { useDetermineEventId } from '../../useDetermineEventId';
import { HeaderButtons } from './HeaderButtons';
import { PlayNowHeaderView } from './PlayNowHeaderView';

/**
 * Makes signing in lead back to this page. The page stays mounted under the sign-up form, hence the check of the
 * focus.
 */
function useReturnAfterSignIn(isAuthenticated: boolean) {
  const { originLocation, setOriginLocation } = useAuthContext();
  const { pathname } = useRoute();
  const { isFocused } = useNavigation();
  useEffect(() => {
    // The comparison with `originLocation` ends the cycle: storing the path changes a dependency
    // and runs the effect again, and that second run finds the two equal and does nothing.
    // Signed-in users leave the stored location untouched.
    if (!isAuthenticated && originLocation !== pathname && isFocused()) setOriginLocation(pathname);
  }, [isAuthenticated, originLocation, pathname, isFocused, setOriginLocation]);
}

interface TextBlocks {
  headerTextBlock: unknown;
  bodyTextBlock: unknown;
  isAuthenticated: boolean;
}

/**
 * Returns a pair in fixed order, header first and then body, which the caller destructures by
 * position.
 */
function useHeaderAndBodyTextBlocks({ headerTextBlock, bodyTextBlock, isAuthenticated }: TextBlocks) {
  const { formatMessage } = useIntl();
  // Signed-in users see the campaign's own blocks. For others, translated strings are wrapped into
  // text blocks, so that the view gets the same kind of value in both cases and needs no branch of
  // its own.
  if (isAuthenticated) return [headerTextBlock, bodyTextBlock];
  return [
    createTextBlock([
      { style: 'h2', marks: ['strong'], text: formatMessage({ id: 'lltwUnauthHcHeaderText' }) },
    ]),
    createTextBlock([{ style: 'h4', text: formatMessage({ id: 'lltwUnauthHcBodyText' }) }]),
  ];
}

/**
 * Types are picked from the tabs context so that they follow it. The last two props are optional:
 * without a summary the roll count is worked out from undefined, and without `openModal` the share
 * button has no handler.
 */
interface PlayNowHeaderProps
  extends Pick<Tabs, 'liftTheLid' | 'timelineIsLoading' | 'initiateGameplayRoll' | 'isAuthenticated'> {
  liftTheLidTimelineEvents?: Tabs['timelineSummary'];
  openModal?: Tabs['openModal'];
}

export function PlayNowHeader({
  liftTheLid,
  liftTheLidTimelineEvents,
  openModal,
  ...props
}: PlayNowHeaderProps) {
  // `formatMessage` is needed here for the share modal's title; the text hook below calls
  // `useIntl` for itself.
  const { formatMessage } = useIntl();
  const eventId = useDetermineEventId();
  // Coerced because the view and the buttons require a strict boolean.
  const isMobile = Boolean(useIsMobileBp());
  useReturnAfterSignIn(props.isAuthenticated);
  const [headerContent, bodyContent] = useHeaderAndBodyTextBlocks({
    headerTextBlock: liftTheLid.gamePlayHeader?.localeRaw,
    bodyTextBlock: liftTheLid.gamePlayTextBlock?.localeRaw,
    isAuthenticated: props.isAuthenticated,
  });

  // The rest props carry the sign-in state, the loading flag and the roll handler. `openModal` is
  // called during render, yet opens nothing: it returns the handler that will open the share
  // section on press. `isTabbedModal` is set to false explicitly because the modal's state
  // defaults it to true.
  const headerButtons = (
    <HeaderButtons
      {...props}
      isMobile={isMobile}
      gamePlayUnauthButtonText={liftTheLid.gamePlayUnauthButtonText?.locale}
      gamePlayUnauthButtonVariant={liftTheLid.gamePlayUnauthButtonVariant}
      rollButtonLabel={liftTheLid.gamePlayButtonText?.localeRaw}
      rollsRemaining={determineRemainingRollsCount(eventId, liftTheLidTimelineEvents)}
      shareYourRollsLinkText={liftTheLid.shareYourRollsLinkText?.locale}
      onSharePress={openModal?.({
        section: LtldModalSectionTypes.Share,
        isTabbedModal: false,
        modalTitle: formatMessage({ id: 'share' }),
      })}
    />
  );
  // The loading flag is used twice: inside the buttons, to block rolling, and here, for the
  // background.
  return (
    <PlayNowHeaderView
      headerContent={headerContent}
      bodyContent={bodyContent}
      headerButtons={headerButtons}
      isMobile={isMobile}
      mainImage={liftTheLid.gamePlayImage?.locale?.app}
      mainImageAlt={liftTheLid.gamePlayImage?.locale?.imageDescription}
      mainImageDesktop={liftTheLid.desktopGamePlayImage?.locale?.app}
      timelineIsLoading={props.timelineIsLoading}
    />
  );
}
