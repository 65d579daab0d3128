/*
 * Fills its parent with an error page and logs one app error event when it mounts. It catches
 * nothing itself, so whoever renders it decides when the page appears. The button goes through
 * `useReload`, which is given the parent's `onRequestReload`.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';
import { useReload } from '@/core/errors/useReload';
import { Center, Header, Text, VStack } from '@/universal-components/components';
import ActionButton from '../buttons/ActionButton';
import { EmptyCup } from '../empty-state/EmptyCup';
import Styles from '../legacy-styles/styles';

/** The full-screen error page. All that is left to do there is to reload the app. */
export function ErrorBoundary({ onRequestReload }: { onRequestReload: () => void }) {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const reload = useReload(onRequestReload);
  const logAppError = useEffectEvent(() => logEvent(CustomEventNames.APP_ERROR, EventTypes.Other));
  // The empty dependency list ties the event to mounting, so a redraw doesn't log the error again.
  useEffect(() => {
    logAppError();
  }, []);

  // Absolute with all four edges at zero, the page covers its parent and no more, so the parent
  // must span the screen.
  return (
    <Center
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      p="6"
      bg={Styles.color.grey.five}
      testID="error-boundary"
    >
      <VStack maxWidth={380} alignItems="center" space="4">
        <EmptyCup />
        <Header textAlign="center" mb="0">
          {formatMessage({ id: 'errorBoundaryTitle' })}
        </Header>
        <Text textAlign="center">{formatMessage({ id: 'errorBoundaryBody' })}</Text>
        <ActionButton onPress={reload} skipLogEvent testID="error-boundary-reload-btn">
          {formatMessage({ id: 'reload' })}
        </ActionButton>
      </VStack>
    </Center>
  );
}
