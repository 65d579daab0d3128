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
  /** Missing when the menu has failed. */
  mapped?: MappedLine;
}

/**
 * A stored line as the selected store would sell it now. It is judged anew with each store, mode, minute and cart;
 * the last answer stays on show meanwhile.
 */
export function useMappedLine(line: ServerCartEntry, cartEntries?: readonly CartEntry[]) {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();
  const { retryMenuObject } = useMenuOptionsContext();
  const { store, prices, pricesLoading } = useStoreContext();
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
    hasFailed: isCurrent && !answer.mapped,
    retry: () => {
      const id = maybeMapCartEntryToMenuObjectIdentifier(line);
      if (id) retryMenuObject(id);
      setAttempt(attempt + 1);
    },
  };
}
