/*
 * Wraps the shared scroll view and, on the web, limits its width and centres it.
 */
import type { ComponentProps } from 'react';
import { isWebPlatform } from '@/core/config/environment';
import { WEB_APP_DESKTOP_LG_MAX_WIDTH, WEB_APP_MAX_WIDTH } from '@/core/constants/appConstants';
import { ScrollView } from '@/universal-components';

/**
 * Applied on the web only, and before the caller's props, so a page can override any of these
 * values.
 */
const centredOnTheWeb = {
  width: 'full',
  alignSelf: 'center',
  maxWidth: { md: WEB_APP_MAX_WIDTH, lg: WEB_APP_DESKTOP_LG_MAX_WIDTH },
} as const;

/** The scroll view of product pages. */
export const ScreenScrollView = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView showsVerticalScrollIndicator {...(isWebPlatform() && centredOnTheWeb)} {...props} />
);
