/*
 * Works out whether timed firing is on for an order's vendor, when the order would be picked up,
 * and whether a given time still suits its lines. Flags drive all three: a general and a
 * per-vendor switch, a lead in seconds, and a choice between two availability checks. Every
 * argument is optional, and each absent one has its own fallback.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { now } from '@/core/time/clock';
import type { ActiveDayPart } from '@/menu/model/availability/dayPartWindows';
import type { GetAvailableItems } from '@/menu/model/availability/storeMenu';
import { MINUTE_IN_MS } from '../model/pickupTimes';

interface TimedOrder {
  createdAt?: string | null;
  /**
   * In seconds, counted from `createdAt`.
   */
  fireOrderIn?: number | null;
  cart?: { posVendor?: string | null; cartEntries?: readonly { sanityId?: string | null }[] | null } | null;
}

interface TimedFireQuestion {
  serverOrder?: TimedOrder | null;
  cartEntriesActiveDayParts?: readonly ActiveDayPart[];
  /** As the store's record spells it: "NCR". */
  selectedStorePosVendor?: string | null;
  getAvailableItems?: GetAvailableItems;
}

/** The kitchen needs this long before a day part ends. */
const LAST_CALL_MS = 10 * MINUTE_IN_MS;

/**
 * Created at 12:00:00 with `fireOrderIn` 600 and 120 seconds ahead, the order is due at 12:12:00.
 * If `fireOrderIn` is 0 or absent, the lead isn't added either and the result is `createdAt`
 * itself.
 */
function getPickupDate(order: TimedOrder | null | undefined, secondsAhead: number) {
  if (!order?.createdAt) return now();
  const seconds = order.fireOrderIn ? order.fireOrderIn + secondsAhead : 0;
  return new Date(Date.parse(order.createdAt) + seconds * 1000);
}

/** Whether the kitchen can be told to start later, and when the order is then ready. */
export function useOrderTimedFire({
  serverOrder,
  cartEntriesActiveDayParts,
  selectedStorePosVendor,
  getAvailableItems,
}: TimedFireQuestion = {}) {
  const general = useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE);
  const byVendor: Record<string, boolean | undefined> = {
    VENTRIX: useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_VENTRIX),
    NCR: useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_NCR),
    SICOM: useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_SICOM),
    QST: useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_QST),
    RPOS: useFlag(LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_RPOS),
  };
  const forDelivery = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_ORDER_TIMED_FIRE);
  const forDriveThru = useFlag(LaunchDarklyFlag.ENABLE_DRIVE_THRU_TIMED_FIRE);
  const secondsAhead = useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD) ?? 0;
  const hasConnectorHours = useFlag(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR);

  const vendor = selectedStorePosVendor ?? serverOrder?.cart?.posVendor ?? '';
  // With the general flag and all five vendor flags on, even a vendor that isn't in the table is
  // covered.
  const isOnForAll = general && Object.values(byVendor).every(Boolean);
  // A vendor's own flag wins, and the general one steps in only while that is undefined: general
  // on and NCR false means off for NCR.
  const isOnForVendor = Object.hasOwn(byVendor, vendor) && (byVendor[vendor] ?? general);

  // Without connector hours, a day part ending at 10:30 allows times up to and including 10:20.
  // Undefined day parts give false, but an empty list gives true, as `every` does.
  const isPickupTimeAvailable = (date: Date) => {
    if (!hasConnectorHours) {
      return (
        cartEntriesActiveDayParts?.every(
          ({ endTime }) => endTime.getTime() - LAST_CALL_MS >= date.getTime(),
        ) ?? false
      );
    }
    // With connector hours each line is asked about separately, under its `sanityId`. A line
    // without an answer counts as available, and so does an order without lines.
    const lines = serverOrder?.cart?.cartEntries ?? [];
    return lines.every(
      (line) => getAvailableItems?.({ menuData: { ...line, _id: line.sanityId }, date }) ?? true,
    );
  };

  return {
    enableOrderTimedFire: Boolean(isOnForAll || isOnForVendor),
    enableDeliveryOrderTimedFire: Boolean(forDelivery),
    enableDriveThruOrderTimedFire: Boolean(forDriveThru),
    pickupDate: getPickupDate(serverOrder, secondsAhead),
    isPickupTimeAvailable,
  };
}
