/*
 * Opens a bottom sheet saying that an item can't be had at this time of day. The hook only hands
 * out the opening function; nothing is logged or shown until that is called. Body and footer are
 * components of their own, which fetch their texts themselves, and the footer's button closes the
 * sheet through the same sheet hook that opened it.
 */
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Button, Text } from '@/vq-design-system/src';

export function DaypartSheetContent() {
  const { formatMessage } = useIntl();
  return (
    <Text variant="bodyS" testID="daypart-description-text">
      {formatMessage({ id: 'itemUnavailableDesc' })}
    </Text>
  );
}

export function DaypartSheetFooter() {
  const { formatMessage } = useIntl();
  const { closeSheet } = useAppSheet();
  return (
    <Button variant="primary" testID="daypart-close-button" onPress={closeSheet}>
      {formatMessage({ id: 'close' })}
    </Button>
  );
}

/** Tells the guest that an item is served at another time of day. */
export function useDaypartSheet() {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  const { sheetOptions } = useUIContext();
  const { openSheet } = useAppSheet();

  const openDaypartAvailabilitySheet = () => {
    // Built on each call, so the path is that of the route at the moment of opening, not at the
    // last render.
    const attributes = { path: routeName(), element_name: 'daypart_sheet', modal_type: 'bottom_sheet' };
    logger.event('modal_opened', attributes, ['analytics']);
    // `detents` has a single height, so the default detent has to be 0, its index.
    openSheet({
      bodyContent: <DaypartSheetContent />,
      footerContent: <DaypartSheetFooter />,
      headerProps: { title: formatMessage({ id: 'itemUnavailable' }) },
      bodyProps: { hasHeader: true, contentContainerStyle: { height: '100%' } },
      footerProps: sheetOptions.sheetProps.footerProps,
      containerProps: {
        detents: ['35%'],
        closeOnOverlayClick: true,
        disableDragIndicator: false,
        defaultDetent: 0,
      },
      resetContentsOnClose: false,
    });
  };
  return { openDaypartAvailabilitySheet };
}
