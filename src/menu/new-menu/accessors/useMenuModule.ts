import { useState } from 'react';
import { type MenuModuleOptions, MvlMenuModule } from '../MvlMenuModule';

export const Impl = { MVL: (options: MenuModuleOptions) => new MvlMenuModule(options) };

/** One module for as long as the calling screen lives, built from its first options, and whether it is ready. */
export function useMenuModule(key: keyof typeof Impl, options: Omit<MenuModuleOptions, 'setIsReady'>) {
  const [isReady, setIsReady] = useState(false);
  const [menuModule] = useState(() => Impl[key]({ ...options, setIsReady }));
  return [isReady, menuModule] as const;
}
