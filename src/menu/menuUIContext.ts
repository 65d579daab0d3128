import type { CartEntry } from '@/cart/model/cartEntry';
import noop from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';

interface MenuUIContextValue {
  /** The lines of the product that the guest is putting together, for suggestions. */
  activeCartEntries: readonly CartEntry[];
  setActiveCartEntries: (entries: readonly CartEntry[]) => void;
}

const context = createQuietContext<MenuUIContextValue>({ activeCartEntries: [], setActiveCartEntries: noop });

export const MenuUIContext = context.Provider;
export const useMenuUIContext = context.useMembers;
