import { createContext } from 'react';
import type { BrandTheme } from './theme/vqTheme';

/** The library's theme as a whole; an empty one outside any `UclProvider`. */
export const uclContext = createContext<{ theme: Partial<BrandTheme> }>({ theme: {} });
