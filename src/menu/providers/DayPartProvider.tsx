/*
 * Loads the day parts of the current menu and publishes them with those active now.
 * `useActiveDayParts` works the active ones out again as the clock moves on.
 */
import { type PropsWithChildren, useState } from 'react';
import { useRetries } from '@/api/network/useRetries';
import { useFeaturesContext } from '@/content/featuresContext';
import { useLocale } from '@/core/locale/intlContext';
import { useNow } from '@/core/time/clock';
import { DayPartContext } from '../dayPartContext';
import { useHasConnectorHours } from '../hooks/menuSwitches';
import { type DayPart, getActiveDayParts } from '../model/availability/dayPartWindows';
import { loadDayParts, useServers } from './menuRequests';
import { useAnswer } from './useAnswer';

/**
 * One shared list, so that "nothing" keeps its identity between renders.
 */
const NONE: readonly never[] = [];

/** Checked each minute, and the same list for as long as it says the same. */
export function useActiveDayParts({ dayParts }: { dayParts: readonly DayPart[] }) {
  const active = getActiveDayParts(dayParts, useNow());
  const [published, setPublished] = useState(active);
  // Compares by content, because a newly built list is a different object even when it says the
  // same. Returning the published one spares the context's readers a change.
  if (JSON.stringify(active) === JSON.stringify(published)) return published;
  // Setting state during render makes React render again at once. The two lists then match, so it
  // ends there.
  setPublished(active);
  return active;
}

/** Stands inside `FeaturesProvider`. */
export function DayPartProvider({ children }: PropsWithChildren) {
  const servers = useServers();
  const { featureMenuId = '' } = useFeaturesContext();
  const { locale } = useLocale();
  const { data, hasFailed, reloadQuietly } = useAnswer(
    featureMenuId ? `${featureMenuId} ${locale}` : null,
    () => loadDayParts(servers, featureMenuId),
    'The day parts could not be loaded',
  );
  // Keeps trying, because without day parts breakfast would be offered all day.
  useRetries(hasFailed, reloadQuietly);
  const dayParts = data ?? NONE;
  const active = useActiveDayParts({ dayParts });
  // With connector hours no day part counts as active, though the full list is still published.
  const activeDayParts = useHasConnectorHours() ? NONE : active;

  return <DayPartContext value={{ dayParts, activeDayParts }}>{children}</DayPartContext>;
}
