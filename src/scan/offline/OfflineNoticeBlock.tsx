/*
 * Wraps components so that they are drawn only in a given state of the connection, and uses this
 * for a notice that appears while the phone is offline. The wrapper passes its test to Gate, which
 * reads the network context and draws either the children or nothing.
 */
import type { ComponentType, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useNetworkContext } from '@/api/network/networkContext';
import { InlineAlert, Text } from '@/universal-components';

/**
 * While the test fails the children are not mounted, so their hooks don't run and their state is
 * lost.
 */
function Gate({ test, children }: { test: (connected: boolean) => boolean; children: ReactNode }) {
  return test(useNetworkContext().connection.connected) ? children : null;
}

/** Draws the component only while the test on the connection holds. */
export const withConnectionRequired =
  <Props extends object>(Component: ComponentType<Props>, test = (connected: boolean) => connected) =>
  (props: Props) => (
    <Gate test={test}>
      <Component {...props} />
    </Gate>
  );

const type = { fontSize: 14, lineHeight: 18 } as const;
/**
 * Formats the Bold tag of the message. The key is needed because the formatted parts end up in a
 * list.
 */
const Bold = (chunks: ReactNode) => (
  <Text key="bold" bold {...type}>
    {chunks}
  </Text>
);

function Notice({
  messageId,
}: {
  messageId: 'loyaltyOfflineNoticeBlock' | 'loyaltyKelmCardOfflineNoticeBlock';
}) {
  const { formatMessage } = useIntl();
  return (
    <InlineAlert
      status="error"
      title={formatMessage({ id: 'networkUnavailable' })}
      message={<Text {...type}>{formatMessage({ id: messageId }, { Bold })}</Text>}
      mt="$3"
      rounded={12}
    />
  );
}

export const OfflineNoticeBlock = withConnectionRequired(Notice, (connected) => !connected);
