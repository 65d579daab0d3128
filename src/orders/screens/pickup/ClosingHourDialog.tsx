/*
 * Decides on first render whether to open a dialog reminding the guest to collect the order before
 * the store closes. The flag, the service mode and the store's hours must all agree, and the
 * answer seeds the dialog's initial state.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { now } from '@/core/time/clock';
import { checkIfDateIsWithinCloseTimeAndMinutes } from '@/restaurants/model/openingHours';
import { readableCloseHourToday } from '@/restaurants/model/readableHours';
import { useStoreContext } from '@/restaurants/storeContext';
import { useTimeFormat } from '@/restaurants/useTimeFormat';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

const WARNING_MINUTES = 60;

/** Reminds the guest once, when it is first drawn, that the store closes soon. */
export function ClosingHourDialog({ serviceMode }: { serviceMode: ServiceMode }) {
  const { formatMessage } = useIntl();
  // Drive-through hours are used for takeout orders too.
  const hours = useStoreContext().store?.driveThruHours;
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_CLOSING_TIME_DIALOG);
  const timeFormat = useTimeFormat();
  const isCollected = serviceMode === ServiceMode.TAKEOUT || serviceMode === ServiceMode.DRIVE_THRU;
  // The initialiser runs once, so a flag or store hours arriving after the first render don't open
  // the dialog, and neither does time passing while the page stays open.
  const [init] = useState(() =>
    Boolean(
      isEnabled &&
        isCollected &&
        hours &&
        checkIfDateIsWithinCloseTimeAndMinutes(hours, now(), WARNING_MINUTES),
    ),
  );
  const [Dialog] = useDialogModal({ init, modalAppearanceEventMessage: 'Store closing hour dialog' });
  // The body is composed even when the dialog stays closed, so `hours` may be undefined here.
  return (
    <Dialog
      body={formatMessage(
        { id: 'dontForgetToPickYourOrder' },
        { time: readableCloseHourToday(hours, timeFormat) },
      )}
      heading={formatMessage({ id: 'orderPickup' })}
      testID="store-closing-hour-dialog"
    />
  );
}
