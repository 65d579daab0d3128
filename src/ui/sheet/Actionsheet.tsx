/*
 * Wraps the component library's action sheet with defaults for the web and an analytics event for
 * each showing. Both wrappers spread the caller's props last, so a caller can override those
 * defaults.
 */
import { type ComponentProps, useEffect } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { isWeb } from '@/core/config/environment';
import { Actionsheet, Box, Header, Text } from '@/universal-components';

interface ActionsheetWrapperProps extends ComponentProps<typeof Actionsheet> {
  /** Names the sheet in analytics. */
  onOpenEventMessage?: string;
}

/** An action sheet that logs each time it is shown. */
export function ActionsheetWrapper({ onOpenEventMessage, ...props }: ActionsheetWrapperProps) {
  const { logEvent } = useMParticleContext();
  const { isOpen } = props;
  // Runs when the sheet opens, not on each render. A new message while it is open counts as
  // another view.
  useEffect(() => {
    if (!isOpen) return;
    logEvent(CustomEventNames.ACTION_SHEET_VIEW, EventTypes.Other, { actionSheetHeader: onOpenEventMessage });
  }, [isOpen, onOpenEventMessage, logEvent]);
  return <Actionsheet hideDragIndicator={isWeb} {...props} />;
}

export function ActionsheetContent(props: ComponentProps<typeof Actionsheet.Content>) {
  // Spreading false adds no props, so off the web the library's own padding stays.
  return <Actionsheet.Content {...(isWeb && { pt: 28 })} {...props} />;
}

export const ContentWrapper = Box.withConfig({ width: 'full', alignItems: 'center', p: '$4' });
export const ContentHeader = Header.withConfig({ textAlign: 'center' });
export const ContentText = Text.withConfig({ textAlign: 'center', mb: '$4' });
