/*
 * Shows the loading page: a progress bar while things go well, or a message once the API request
 * or the assets have failed. It keeps no state; the bar's position is worked out from the props on
 * each render. The page is left through the bar, which reports back when it has reached its
 * target, so `onLoadingCompleted` follows the drawn progress and not the data itself.
 */
import { StyleSheet, View } from 'react-native';
import { ExitGameButton } from '../../components/atoms/buttons/barButtons';
import { WideButton } from '../../components/atoms/buttons/WideButton';
import { DONUTS_HEIGHT, DonutsBackground } from '../../components/atoms/DonutsBackground';
import { LoadingText } from '../../components/atoms/LoadingText';
import { type BarProps, PageBar } from '../../components/atoms/PageBar';
import { ProgressBar } from '../../components/atoms/ProgressBar';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { useUserContext } from '../../contexts/UserContextProvider';
import { BaseColour } from '../../layout/colours';
import { PageStyles } from '../../layout/pageStyles';
import { LAYOUT_SIZES, scaled } from '../../layout/sizes';
import { customT } from '../../texts/i18n';
import { GameLogo } from '../GameLogo';

interface AppLoadingProps {
  hasApiRequestError: boolean;
  hasAssetError: boolean;
  isApiRequestLoading: boolean;
  /** Of the assets, 0 to 3. */
  steps: number;
  onExitGamePress: () => void;
  /** The bar is full. */
  onLoadingCompleted: () => void;
  onRetry: () => void;
}

/**
 * Indexed by `steps`. The bar starts at 10 and not at 0, so something is visible before the first
 * asset step is done.
 */
const PERCENT_BY_STEP = [10, 45, 75, 100];

const AppLoadingPageBarContainer = ({ onExitGamePress, style }: BarProps) => (
  <PageBar style={style} left={<ExitGameButton onPress={onExitGamePress} />} />
);

export function AppLoading({
  hasApiRequestError,
  hasAssetError,
  isApiRequestLoading,
  steps,
  onExitGamePress,
  onLoadingCompleted,
  onRetry,
}: AppLoadingProps) {
  // Decides between two failures: a signed-in player gets a retry button, anyone else only the
  // request to sign in, without a retry.
  const { isAuthenticated } = useUserContext();
  // Holds the bar at 90 while the API request runs, even if the assets are done: step 3 gives 100,
  // capped to 90, and goes to 100 when the request ends. A step outside the table gives 0.
  const progress = Math.min(PERCENT_BY_STEP[steps] ?? 0, isApiRequestLoading ? 90 : 100);
  // `onProgressCompleted` passes the value reached, and anything but 100 is ignored, so stopping
  // at 45 or 90 doesn't end the loading. With an error the bar isn't rendered at all.
  return (
    <View style={[PageStyles.container, styles.page]}>
      <DonutsBackground />
      <AppLoadingPageBarContainer onExitGamePress={onExitGamePress} />
      <View style={styles.middle}>
        <GameLogo />
        <View style={styles.status}>
          {hasApiRequestError || hasAssetError ? (
            <>
              <ResponsiveText accessibilityRole="alert" style={styles.text}>
                {customT(isAuthenticated ? 'loadFailed' : 'signInToPlay')}
              </ResponsiveText>
              {isAuthenticated && <WideButton isLight text={customT('tryAgain')} onPress={onRetry} />}
            </>
          ) : (
            <>
              <ProgressBar
                aria-label={customT('loadingSpinner')}
                progress={progress}
                onProgressCompleted={(reached) => reached === 100 && onLoadingCompleted()}
              />
              <LoadingText>
                <ResponsiveText style={styles.text}>{customT('loading')}</ResponsiveText>
              </LoadingText>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(32),
    marginBottom: DONUTS_HEIGHT,
  },
  status: {
    width: LAYOUT_SIZES.ProgressBarWidth,
    maxWidth: LAYOUT_SIZES.ProgressBarMaxWidth,
    minHeight: scaled(130),
    gap: scaled(14),
  },
  text: { ...font('SofiaProBold', 'h4', BaseColour.FRESH_WHITE), textAlign: 'center' },
});
