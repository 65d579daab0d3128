import { extendTheme } from '@/kit/theme/extendTheme';
import { type DesignToken, designTokens } from './tokens/designTokens';
import { vqTheme } from './vqTheme';

/** The brand theme that `UclProvider` takes. The kit also knows its design tokens: "__legacyToken.text-default". */
export const theme = {
  ...vqTheme,
  nativeBaseTheme: extendTheme(vqTheme.nativeBaseTheme, { colors: { __legacyToken: designTokens } }),
  /** The value of a design token; nothing for a name that isn't one. */
  token: <Name extends string>(name: Name) =>
    (designTokens as Record<string, string>)[name] as Name extends DesignToken ? string : string | undefined,
};
