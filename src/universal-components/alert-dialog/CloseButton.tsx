/*
 * Gives the kit's modal close button a translated label for screen readers.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

const { CloseButton: KitCloseButton } = kit.Modal;

/**
 * The props come after the label, so a caller's own label replaces the translated one.
 */
const PlainCloseButton = (props: ComponentProps<typeof KitCloseButton>) => (
  <KitCloseButton accessibilityLabel={useIntl().formatMessage({ id: 'close' })} {...props} />
);

/** Closes the dialog, modal or popover around it. */
export const CloseButton = addWithConfig(PlainCloseButton);
