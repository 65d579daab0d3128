import { useEffect, useState } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNow } from '@/core/time/clock';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useDayPartContext } from '../../dayPartContext';
import { type MappedLine, useMapToFrontendCartEntry } from '../../hooks/useMapToFrontendCartEntry';
import { useMenuOptionsContext } from '../../menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '../../model/identifiers';

interface Answer {
  line: ServerCartEntry;
  question: string;
  /** Undefined if the menu couldn't be loaded. */
  mapped?: MappedLine;
}

/**
 * A stored line with today's name, price and availability at the selected store. It is worked out again when the
 * store, the service mode, the minute or the cart changes. Until then the last result stays.
 */
export function useMappedLine(line: ServerCartEntry, cartEntries?: readonly CartEntry[]) {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();
  const { retryMenuObject } = useMenuOptionsContext();
  const { store, prices, pricesLoading, pricesError, refetchPrices } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { activeDayParts } = useDayPartContext();
  const minute = useNow();
  const [attempt, setAttempt] = useState(0);
  const [lastAnswer, setAnswer] = useState<Answer>();
  const question = [store.number, serviceMode, Boolean(prices), attempt].join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the mapping reads the prices and the time by itself
  useEffect(() => {
    let isWanted = true;
    mapToFrontendCartEntry(line, cartEntries)
      .catch((error: unknown) => {
        defaultLogger.warn({ error, message: 'A stored line could not be looked up in the menu' });
        return undefined;
      })
      .then((mapped) => isWanted && setAnswer({ line, question, mapped }));
    return () => {
      isWanted = false;
    };
  }, [mapToFrontendCartEntry, line, cartEntries, question, prices, activeDayParts, minute]);

  const answer = lastAnswer?.line.lineId === line.lineId ? lastAnswer : undefined;
  const isCurrent = answer?.line === line && answer.question === question;
  return {
    mapped: answer?.mapped,
    isBusy: !isCurrent || (pricesLoading && !prices),
    hasFailed: isCurrent && (!answer.mapped || pricesError),
    retry: () => {
      if (pricesError) void refetchPrices();
      const id = maybeMapCartEntryToMenuObjectIdentifier(line);
      if (id) retryMenuObject(id);
      setAttempt(attempt + 1);
    },
  };
}
