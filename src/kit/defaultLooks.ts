import type { ComponentLooks } from './theme';

/** The kit's own looks: quiet, and complete enough to use as they are. */
export const defaultLooks: ComponentLooks = {
  Text: { baseStyle: { color: 'kit.text', fontFamily: 'body', fontSize: 'md' } },
  Heading: {
    defaultProps: { size: 'xl' },
    baseStyle: { color: 'kit.text', fontFamily: 'heading', fontWeight: 'bold' },
    sizes: {
      sm: { fontSize: 'md', lineHeight: 'md' },
      md: { fontSize: 'lg', lineHeight: 'lg' },
      lg: { fontSize: 'xl', lineHeight: 'xl' },
      xl: { fontSize: '2xl', lineHeight: '2xl' },
      '2xl': { fontSize: '3xl', lineHeight: '3xl' },
    },
  },
};
