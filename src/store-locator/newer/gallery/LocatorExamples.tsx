/*
 * Shows the composed locator in the gallery, inside the providers for localization, UI state and
 * the chosen store. The sheet stands beside the locator within the same providers, so both read
 * the same state.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { createLocalization, LocalizationContext } from '@/core/locale/localizationContext';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { defaultMapCenter } from '@/restaurants/location/map/mapDefaults';
import { Frame } from '@/ui/gallery/Frame';
import { Sheet } from '@/ui/sheet/Sheet';
import { Box } from '@/vq-design-system/src';
import { StoreProvider } from '../storeContext';
import { ComposedLocator } from './ComposedLocator';

/**
 * A component of its own, so that its hooks run inside the frame and not above it.
 */
function Page() {
  const localization = createLocalization(useIntl(), useLocale());
  return (
    <LocalizationContext value={localization}>
      <UIProvider>
        <StoreProvider>
          <Box height={900}>
            <ComposedLocator start={defaultMapCenter} />
            <Sheet />
          </Box>
        </StoreProvider>
      </UIProvider>
    </LocalizationContext>
  );
}

/** It finds stores while the miniature servers run. */
export const LocatorExamples = () => (
  <Frame>
    <Page />
  </Frame>
);
