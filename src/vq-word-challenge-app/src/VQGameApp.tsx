/*
 * Gets the game's shared store ready for the host's language, then mounts the game inside its
 * contexts. `VQGameApp` starts `prepare` for the wanted locale and shows an empty container until
 * that locale comes back. `Game` then loads the assets, hands images and sounds to their
 * providers, and passes the remaining loading state with the retry counter to `Pages`. The store
 * is a single module-level object, so `prepare` can dispatch to it before any `Provider` is
 * mounted.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { getConfigValue } from '@/core/config/environment';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { useTimeout } from '@/core/utils/useTimeout';
import { BuildEnvironmentEnum } from './api/requests';
import { FontsProvider } from './assets/FontsProvider';
import { ImageContext, lookUpImages } from './assets/imageContext';
import { SoundProvider } from './assets/SoundProvider';
import { useLoadAssets } from './assets/useLoadAssets';
import { BuildProvider } from './contexts/BuildProvider';
import { DailyLevelsContextProvider } from './contexts/DailyLevelsContextProvider';
import { ModuleDataContextProvider } from './contexts/ModuleDataContextProvider';
import { UserContextProvider } from './contexts/UserContextProvider';
import { PageStyles } from './layout/pageStyles';
import type { Locale } from './model/enums';
import { Pages } from './pages/Pages';
import { gameActions } from './store/gameSlice';
import { setDemoMode, setLocale } from './store/globalSlice';
import { persistor } from './store/persistence';
import { store } from './store/store';
import { convertToLocale, i18n } from './texts/i18n';

const LEAST_LOADING_MS = 2000;
const { STAGING, PRODUCTION } = BuildEnvironmentEnum;

/** For testers. */
const readSettings = () =>
  getConfigValue<{ demoMode?: boolean; timestampOffset?: number }>({ key: 'wordGame', defaultValue: {} });

/**
 * A build other than PRODUCTION is treated as STAGING, so an unknown or absent value ends up there
 * too.
 */
function Game({ moduleData, locale }: { moduleData: ModuleData; locale: Locale }) {
  const [attempt, setAttempt] = useState(0);
  // Nothing sets this back to false, so a retry doesn't have to wait out the least loading time
  // again.
  const [minTimePassed, setMinTimePassed] = useState(false);
  // What is left in `assets` is spread into `Pages` ahead of the named props, so a named prop wins
  // if both have the same key.
  const { loadedImages, loadedSounds, reloadSound, ...assets } = useLoadAssets(attempt);
  useTimeout(() => setMinTimePassed(true), LEAST_LOADING_MS);
  return (
    <ModuleDataContextProvider value={{ moduleData }}>
      <BuildProvider
        build={moduleData.build === PRODUCTION ? PRODUCTION : STAGING}
        timestampOffset={readSettings().timestampOffset}
      >
        <UserContextProvider value={{ moduleData }}>
          <FontsProvider>
            <ImageContext value={lookUpImages(loadedImages)}>
              <SoundProvider loadedSounds={loadedSounds} reloadSound={reloadSound}>
                <DailyLevelsContextProvider>
                  <Pages
                    {...assets}
                    locale={locale}
                    minTimePassed={minTimePassed}
                    attempt={attempt}
                    onRetry={() => setAttempt(attempt + 1)}
                    onExitGamePress={moduleData.onExit}
                  />
                </DailyLevelsContextProvider>
              </SoundProvider>
            </ImageContext>
          </FontsProvider>
        </UserContextProvider>
      </BuildProvider>
    </ModuleDataContextProvider>
  );
}

/**
 * The restore has to finish first: the demo mode and locales are dispatched after it, so that the
 * values of this start, not restored ones, are in the store when the game appears.
 */
async function prepare(locale: Locale) {
  await persistor.restore();
  i18n.changeLanguage(locale);
  store.dispatch(setDemoMode(readSettings().demoMode ?? false));
  store.dispatch(setLocale(locale));
  store.dispatch(gameActions.setGameLocale(locale));
  return locale;
}

/** The word game. It begins once the phone's copy is back in its store, and anew in another language. */
export function VQGameApp({ moduleData }: { moduleData: ModuleData }) {
  const wanted = convertToLocale(moduleData.language);
  const [locale, setPreparedLocale] = useState<Locale>();
  // `void` keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void prepare(wanted).then(setPreparedLocale), [wanted]);
  // After a change of language, `locale` still holds the old one until `prepare` ends, so `Game`
  // is unmounted meanwhile and starts with fresh local state.
  if (locale !== wanted) return <View style={PageStyles.container} />;
  return (
    <Provider store={store}>
      <Game moduleData={moduleData} locale={locale} />
    </Provider>
  );
}
