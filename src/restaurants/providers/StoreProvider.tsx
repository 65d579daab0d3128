import { type PropsWithChildren, Suspense } from 'react';
import { now } from '@/core/time/clock';
import { lazyWithPreload } from '@/ui/lazy/lazyWithPreload';
import { initialStoreProxyState } from '../model/selectedStore';
import { getServiceModeStatuses } from '../model/serviceModeStatus';
import { toStoreStatusFlags } from '../model/storeStatus';
import { useServiceModeContext } from '../serviceModeContext';
import { StoreContext, type StoreContextValue } from '../storeContext';
import { useOrderingRules } from '../useOrderingRules';
import { useSelectStore } from './useSelectStore';
import { useStore } from './useStore';
import { useStoreUtils } from './useStoreUtils';

const { StoreDialogs } = lazyWithPreload(() => import('./StoreDialogs'), 'StoreDialogs');

/** Stands inside `ServiceModeProvider`, the network and the flags. */
export function StoreProvider({ children }: PropsWithChildren) {
  const { serviceMode } = useServiceModeContext();
  const rules = useOrderingRules();
  const selection = useStore();
  const { storeProxy, resetStore, setStore, onConfirmStoreChange } = selection;
  const store = selection.store ?? initialStoreProxyState;
  const utilities = useStoreUtils({ resetStore, setStore, store });
  const status = toStoreStatusFlags({
    store: selection.store,
    serviceModeStatuses: utilities.serviceModeStatus,
    selectedServiceMode: serviceMode,
  });
  const { notice, closeNotice, ...choosing } = useSelectStore({
    storeProxy,
    isStoreOpenAndUnavailable: status.isStoreOpenAndUnavailable,
    onConfirmStoreChange,
  });

  const value: StoreContextValue = {
    ...selection,
    ...utilities,
    ...status,
    ...choosing,
    store,
    getStoreStatusFlags: (other, mode) =>
      toStoreStatusFlags({
        store: other && other !== initialStoreProxyState ? other : null,
        serviceModeStatuses: getServiceModeStatuses(other, rules, now()),
        selectedServiceMode: mode ?? serviceMode,
      }),
  };

  return (
    <StoreContext value={value}>
      {children}
      <Suspense>
        {notice && (
          <StoreDialogs notice={notice} onConfirmStoreChange={onConfirmStoreChange} onClose={closeNotice} />
        )}
      </Suspense>
    </StoreContext>
  );
}
