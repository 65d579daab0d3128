/*
 * Holds whether the locator shows its list or its map, starting from the guest's experiment
 * variant and logging each change made through the returned function. The state belongs to the
 * component that calls the hook, so two callers do not share a view.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { MPARTICLE_VIEW_EVENT_MAP, StoreLocatorViews } from '../model/locatorViews';

const { LIST_VIEW, MAP_VIEW } = StoreLocatorViews;

function useDefaultMapView__Experiment() {
  const { variant, logExposure } = useExperiments();
  // Read on every render, so the exposure is left out here and logged once after mounting.
  const startsOnMap = variant(RunningExperiments.DefaultMapView, 'treatment', { skipExposureLogging: true });
  // Only the first render's variant counts; a later change does not move the guest to another
  // view. Undefined starts on the list.
  const view = useState<StoreLocatorViews>(startsOnMap ? MAP_VIEW : LIST_VIEW);

  const expose = useEffectEvent(() => {
    // False counts as an exposure as well; only an undefined variant is left out.
    if (startsOnMap !== undefined) logExposure(RunningExperiments.DefaultMapView);
  });
  useEffect(() => expose(), []);
  return view;
}

export function useStoreLocatorView() {
  const { logNavigationClick } = useMParticleContext();
  const [currentView, setCurrentView] = useDefaultMapView__Experiment();
  return {
    currentView,
    currentViewIsList: currentView === LIST_VIEW,
    currentViewIsMap: currentView === MAP_VIEW,
    updateStoreLocatorView: (view: StoreLocatorViews) => {
      logNavigationClick(CustomEventNames.BUTTON_CLICK_STORE_LOCATOR_VIEW, {
        'Selected View': MPARTICLE_VIEW_EVENT_MAP[view],
      });
      setCurrentView(view);
    },
  };
}
