/*
 * Draws a message block and hands its `status` down through a context, so that an icon anywhere
 * inside can pick the matching drawing without being told.
 */
import { createContext, use } from 'react';
import type { ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useColor } from '../kitCore';
import { Glyph, type GlyphName } from './Glyph';
import type { IconProps } from './Icon';

/**
 * `AlertStatus` is derived from these keys, so a new status needs one entry here. `satisfies`
 * checks the drawings' names and still keeps the keys exact.
 */
const STATUS_GLYPHS = { info: 'info', success: 'check', warning: 'warning', error: 'close' } satisfies Record<
  string,
  GlyphName
>;
export type AlertStatus = keyof typeof STATUS_GLYPHS;

const AlertContext = createContext<AlertStatus | undefined>(undefined);

export type AlertProps = Styled<ViewProps> & { status?: AlertStatus };

/** A message block, read out when it appears. Its look may depend on `status`. */
export function Alert({ kit, ...props }: WithKit<AlertProps>) {
  return (
    <AlertContext value={props.status}>
      <kit.AlertFrame accessibilityRole="alert" {...props} />
    </AlertContext>
  );
}

/** The drawing for the alert's status; nothing without one. */
export function AlertIcon({
  kit,
  size = 20,
  color = 'kit.onAccent',
}: WithKit<Pick<IconProps, 'color'> & { size?: number }>) {
  const status = use(AlertContext);
  // Resolved before the status is looked at, as a hook has to run on every render.
  const resolved = useColor(kit, String(color));
  return status ? <Glyph name={STATUS_GLYPHS[status]} size={size} color={resolved} /> : null;
}
