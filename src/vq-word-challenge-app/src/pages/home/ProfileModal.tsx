/*
 * Shows the player's statistics in a slide-up sheet. On mount `load` requests the profile, keeps
 * it in local state and then logs the opening; each render turns that state into rows through
 * `listStatistics`. Before the answer arrives the rows are drawn without counts. A failed request
 * replaces the whole sheet with an alert, and both are left through the same `close`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useEventLogger } from '../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../analytics/vocabulary';
import { useApi } from '../../api/useApi';
import type { UserProfile } from '../../api/wire';
import { GameImage } from '../../components/atoms/GameImage';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { SlideUpModal, type SlideUpModalProps } from '../../components/atoms/SlideUpComponents/SlideUpModal';
import { AlertModal } from '../../components/molecules/AlertModal';
import { BaseColour, CustomColour } from '../../layout/colours';
import { AdjustedIconSize, scaled, vScaled, WINDOW } from '../../layout/sizes';
import { ErrorTypeEnum } from '../../texts/alerts';
import { customT } from '../../texts/i18n';

/**
 * The `{}` default covers renders before the profile has arrived: every count is then undefined
 * and the four rows still keep their places.
 */
function listStatistics(profile: UserProfile = {}) {
  // Only undefined is filtered out, so a reported 0 still counts. With 2, undefined and 5 the sum
  // below is 7. If none is reported the result stays undefined rather than 0, and the length check
  // keeps `reduce`, which has no start value, from throwing on an empty array.
  const hints = [
    profile.totalPowerupSingleLetterUsed,
    profile.totalPowerupMultiLetterUsed,
    profile.totalPowerupFullWordUsed,
  ].filter((count) => count !== undefined);
  return [
    { statKey: 'gamesPlayed', icon: 'ProfileGamesPlayedIcon', count: profile.totalLevelsCompleted },
    {
      statKey: 'hintsUsed',
      icon: 'ProfileHintsUsedIcon',
      count: hints.length > 0 ? hints.reduce((sum, count) => sum + count) : undefined,
    },
    { statKey: 'longestStreak', icon: 'ProfileLongestStreakIcon', count: profile.longestDailyStreak },
    { statKey: 'currentStreak', icon: 'ProfileCurrentStreakIcon', count: profile.currentDailyStreak },
  ] as const;
}

/**
 * Shared by the opened and closed events so that the two can be matched; the opened one adds the
 * player's level.
 */
const sheetEvent = {
  path: EventPathEnum.KELMSWORDCHALLENGE,
  modal: EventNamesEnum.USER_PROFILE,
  modal_type: EventTypeEnum.BOTTOM_SHEET,
};

export function ProfileModal({ isVisible, onClose, ...sheet }: SlideUpModalProps) {
  const { getUserProfile, isApiRequestLoading, apiRequestError, clearError } = useApi();
  const { logModalOpened, logModalClosed, currentDailyLevel } = useEventLogger();
  const [profile, setProfile] = useState<UserProfile>();

  // An effect event sees current values without being a dependency, so the effect below can keep
  // an empty list and send one request per mount.
  const load = useEffectEvent(async () => {
    setProfile(await getUserProfile());
    // Reached only after the request has resolved, so the opening is logged later than the sheet
    // appears.
    logModalOpened({ ...sheetEvent, modal_value: { player_level: String(currentDailyLevel) } });
  });
  // `void` drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void load(), []);

  // The error is cleared before `onClose`, as the parent may unmount this component in that
  // callback.
  function close() {
    clearError();
    onClose?.();
    logModalClosed(sheetEvent);
  }

  if (apiRequestError) return <AlertModal errorType={ErrorTypeEnum.FailedRequest} onClose={close} />;
  // `sheet` is spread first, so the props set here win over those of the caller. `close` stands in
  // for the caller's `onClose`, which it calls itself.
  return (
    <SlideUpModal
      {...sheet}
      heading={customT('profile')}
      contentStyle={styles.card}
      isVisible={isVisible}
      onClose={close}
    >
      <View style={styles.content}>
        <View style={styles.top}>
          <ResponsiveText style={styles.subheading}>{customT('hereAreYourStats')}</ResponsiveText>
          {isApiRequestLoading && (
            <ActivityIndicator aria-label={customT('loadingSpinner')} color={BaseColour.ALWAYS_RED} />
          )}
        </View>
        {listStatistics(profile).map(({ statKey, icon, count }, index) => (
          <View key={statKey} accessible testID={statKey} style={[styles.row, index > 0 && styles.divided]}>
            <View style={styles.icon}>
              <GameImage name={icon} size={AdjustedIconSize.xxLarge} />
            </View>
            <ResponsiveText style={styles.label}>{customT(statKey)}</ResponsiveText>
            <ResponsiveText style={styles.count}>{count}</ResponsiveText>
          </View>
        ))}
      </View>
    </SlideUpModal>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0.3 * WINDOW.height },
  content: { paddingHorizontal: scaled(28) },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: vScaled(16) },
  subheading: font('SofiaProRegular', 'h2'),
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: vScaled(20) },
  divided: { borderTopWidth: vScaled(2), borderTopColor: CustomColour.GradientEnd },
  icon: { flex: 1 },
  label: { ...font('SofiaProBold', 'h3'), flex: 2 },
  count: { ...font('SofiaProRegular', 'h3'), flex: 1, textAlign: 'right' },
});
