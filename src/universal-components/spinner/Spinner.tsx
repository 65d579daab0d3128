/*
 * Draws the kit's spinner in a colour for light or dark ground. The label is read from
 * `IntlContext` directly, because `useIntl` throws without a provider; here the label is then just
 * undefined.
 */
import { type ComponentProps, use } from 'react';
import { IntlContext } from 'react-intl';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

export type SpinnerProps = ComponentProps<typeof kit.Spinner> & {
  /** For a dark ground. */
  reversed?: boolean;
};

const PlainSpinner = ({ reversed = false, ...props }: SpinnerProps) => (
  <kit.Spinner
    // It may turn before the texts are there.
    accessibilityLabel={use(IntlContext)?.formatMessage({ id: 'loading' })}
    color={reversed ? 'token.background-loader-indicator-reversed' : 'token.icon-active'}
    {...props}
  />
);

export const Spinner = addWithConfig(PlainSpinner);
