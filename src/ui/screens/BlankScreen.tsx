/*
 * Draws the fallback for a screen, or its children instead when it has some, and logs a warning on
 * mount in both cases. The button goes through useReload, whose callback hands over to onReload at
 * most once per mount; with no onReload, or after it has run, the callback logs an error instead.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useReload } from '@/core/errors/useReload';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useRoute } from '@/core/navigation/useRoute';
import { Box, Header } from '@/universal-components';
import ActionButton from '../buttons/ActionButton';
import { EmptyCup } from '../empty-state/EmptyCup';

interface BlankScreenProps extends PropsWithChildren {
  /** Logged with the screen: why it is shown. */
  context?: Record<string, unknown>;
  /** Runs once. */
  onReload?: () => void;
}

/** Stands in for a screen that can't be drawn. */
export function BlankScreen({ context, onReload, children }: BlankScreenProps) {
  const { formatMessage } = useIntl();
  const route = useRoute();
  const message = `[BlankScreen] Screen pathname: ${route.pathname}`;
  // Reads the latest context and route without being a dependency, so a new context object on a
  // later render doesn't log again.
  const logShowing = useEffectEvent(() => defaultLogger.warn({ message, context: { ...context, route } }));
  useEffect(() => logShowing(), []);

  const hasReloaded = useRef(false);
  const reload = useReload(() => {
    if (!onReload || hasReloaded.current) return defaultLogger.error({ message, context });
    // Set before the call, so an onReload that throws counts as used too.
    hasReloaded.current = true;
    onReload();
  });

  // Must stay below the hooks, which have to run on each render.
  if (children) return children;
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="5" p="4" testID="blank-screen">
      <EmptyCup alt="" />
      <Header variant="headerTwo" textAlign="center" maxWidth={{ base: '75%', md: 500 }}>
        {`${formatMessage({ id: 'loyaltyUnavailableInRegionOops' })} ${formatMessage({ id: 'somethingWrong' })}`}
      </Header>
      <ActionButton onPress={reload}>{formatMessage({ id: 'reload' })}</ActionButton>
    </Box>
  );
}
