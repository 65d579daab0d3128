import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { getCountdownValue } from '@/core/time/countdown';
import { useInterval } from '@/core/utils/useInterval';
import { QrCode } from '@/ui/codes/QrCode';
import { Button, Text, VStack } from '@/vq-design-system/src';
import { differenceMsFromNow, isExpired, type ShortCode } from '../model/shortCode';

/** Longer codes are identifiers for the scanner, and aren't shown as text. */
const LONGEST_SPOKEN_CODE = 8;

const readClock = (time: string) => ({
  hasExpired: isExpired(time),
  ...getCountdownValue(differenceMsFromNow(time)),
});

interface ShortCodeCardProps {
  code: ShortCode;
  onRenew?: () => void;
  /** Stands right under the code, before the texts. */
  notice?: ReactNode;
  /** The side of the code's picture. */
  size?: number;
}

/** The code for the counter, and how long it counts. */
export function ShortCodeCard({ code, onRenew, notice, size = 168 }: ShortCodeCardProps) {
  const { formatMessage } = useIntl();
  const [{ hasExpired, minutes, seconds }, setClock] = useState(() => readClock(code.expirationTime));
  useInterval(() => setClock(readClock(code.expirationTime)), 1000);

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
      {hasExpired ? (
        onRenew && (
          <Button variant="primary" onPress={onRenew}>
            {formatMessage({ id: 'counterGetCode' })}
          </Button>
        )
      ) : (
        <>
          {code.key.length <= LONGEST_SPOKEN_CODE && (
            <Text variant="display" letterSpacing={4} selectable testID="short-code">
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
      {!hasExpired && (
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
