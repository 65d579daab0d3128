import { bindKit } from './bindKit';
import { Button } from './components/Button';
import { Icon } from './components/Icon';
import { IconButton } from './components/IconButton';
import { createCore } from './kitCore';
import { createParts } from './parts';
import { createProvider } from './provider';
import type { Theme } from './theme';

/** Makes a set of components and hooks with a theme of their own. Call it once for each set, at module level. */
export function createKit<T extends Theme>(defaultTheme: T) {
  const core = createCore(defaultTheme);
  const parts = createParts(core);
  return {
    ...parts,
    ...core,
    KitProvider: createProvider(core),
    Button: Object.assign(bindKit(parts, Button), { Group: parts.HStack }),
    Icon: bindKit(parts, Icon),
    IconButton: bindKit(parts, IconButton),
  };
}
