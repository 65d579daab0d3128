import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { getCountdownValue } from '@/core/time/countdown';
import { useInterval } from '@/core/utils/useInterval';
import { QrCode } from '@/ui/codes/QrCode';
import { Text, VStack } from '@/vq-design-system/src';
import { differenceMsFromNow, isExpired, type ShortCode } from '../model/shortCode';

/** Longer codes are identifiers for the scanner, and aren't shown as text. */
const LONGEST_SPOKEN_CODE = 8;

const readClock = (time: string) => ({
  isOver: isExpired(time),
  ...getCountdownValue(differenceMsFromNow(time)),
});

interface ShortCodeCardProps {
  code: ShortCode;
  /**
   * Only without a connection does the phone's clock decide when the code ends. It may be wrong, and the servers say
   * so themselves.
   */
  isOffline?: boolean;
  /** Stands right under the code, before the texts. */
  notice?: ReactNode;
  /** The side of the code's picture. */
  size?: number;
}

/** The code for the counter, and how long it counts. */
export function ShortCodeCard({ code, isOffline = false, notice, size = 168 }: ShortCodeCardProps) {
  const { formatMessage } = useIntl();
  const [{ isOver, minutes, seconds }, setClock] = useState(() => readClock(code.expirationTime));
  useInterval(() => setClock(readClock(code.expirationTime)), 1000);
  const hasExpired = isOffline && isOver;

  const hint = (
    <Text variant="bodyMd" textAlign="center">
      {formatMessage({ id: hasExpired ? 'counterCodeExpired' : 'counterShowCode' })}
    </Text>
  );
  return (
    <VStack
      space="3"
      p={notice ? '0' : '5'}
      alignItems="center"
      bg="surface_2"
      borderRadius="md"
      testID="short-code-card"
    >
      {!notice && hint}
      {!hasExpired && (
        <>
          {code.key.length <= LONGEST_SPOKEN_CODE && (
            <Text
              variant="display"
              letterSpacing={4}
              selectable
              role="alert"
              accessibilityLabel={[...code.key].join(' ')}
              testID="short-code"
            >
              {code.key}
            </Text>
          )}
          <QrCode
            value={code.key}
            size={size}
            margin={2}
            accessibilityLabel={formatMessage({ id: 'counterCodePicture' })}
          />
        </>
      )}
      {notice}
      {notice && hint}
      {!isOver && (
        <Text variant="bodyS" color="secondary_1" role="timer">
          {formatMessage(
            { id: 'counterTimeLeft' },
            { time: `${minutes}:${String(seconds).padStart(2, '0')}` },
          )}
        </Text>
      )}
    </VStack>
  );
}
