import { useId } from 'react';

/** An identifier that no other mounted component has. */
export const useIdCounter = (prefix: string) => `${prefix}-${useId()}`;
