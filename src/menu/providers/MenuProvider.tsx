/*
 * Nests the menu's providers from the outside in: static menu inside menu options, and those
 * inside the main menu, because inner ones read the contexts of outer ones. The active cart
 * entries are plain state next to them.
 */
import { type PropsWithChildren, useState } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import { MenuUIContext } from '../menuUIContext';
import { MainMenuProvider } from './MainMenuProvider';
import { MenuOptionsProvider } from './MenuOptionsProvider';
import { StaticMenuProvider } from './StaticMenuProvider';

export function MenuUIProvider({ children }: PropsWithChildren) {
  // Starts empty, and is lost when the provider unmounts.
  const [activeCartEntries, setActiveCartEntries] = useState<readonly CartEntry[]>([]);
  return <MenuUIContext value={{ activeCartEntries, setActiveCartEntries }}>{children}</MenuUIContext>;
}

/** Stands inside the providers of the store, the service mode and the day parts. */
export const MenuProvider = ({ children }: PropsWithChildren) => (
  <MainMenuProvider>
    <MenuOptionsProvider>
      <StaticMenuProvider>
        <MenuUIProvider>{children}</MenuUIProvider>
      </StaticMenuProvider>
    </MenuOptionsProvider>
  </MainMenuProvider>
);
