/*
 * Wraps the kit's alert dialog at one fixed size and hangs its parts on it, so that callers reach
 * them as AlertDialog.Content, AlertDialog.Header and so on.
 */
import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import { CloseButton } from './CloseButton';

export type AlertDialogProps = Omit<ComponentProps<typeof kit.AlertDialog>, 'size'>;

/**
 * The size stands after the spread, so it wins over any that slips through untyped props.
 */
const PlainAlertDialog = (props: AlertDialogProps) => <kit.AlertDialog {...props} size="lg" />;

export const AlertDialog = Object.assign(addWithConfig(PlainAlertDialog), {
  Content: addWithConfig(kit.AlertDialog.Content),
  Header: addWithConfig(kit.AlertDialog.Header),
  Body: addWithConfig(kit.AlertDialog.Body),
  Footer: addWithConfig(kit.AlertDialog.Footer),
  CloseButton,
});
