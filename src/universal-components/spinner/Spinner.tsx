import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

export type SpinnerProps = ComponentProps<typeof kit.Spinner> & {
  /** For a dark ground. */
  reversed?: boolean;
};

const PlainSpinner = ({ reversed = false, ...props }: SpinnerProps) => (
  <kit.Spinner
    color={reversed ? 'token.background-loader-indicator-reversed' : 'token.icon-active'}
    {...props}
  />
);

export const Spinner = addWithConfig(PlainSpinner);
