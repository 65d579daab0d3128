/*
 * Shows a linked account as a bank icon beside the institution's name and the nickname; both boxes
 * may shrink, so long names stay within the row.
 */
import { Box, HStack, PaymentIcons, Text } from '@/vq-design-system/src';
import type { ExternalAccount } from '../../api/table/banking/bankLink';

export const ExternalAccountDisplay = ({ accountData }: { accountData: ExternalAccount }) => (
  <HStack space="3" alignItems="center" flexShrink={1}>
    <PaymentIcons.Bank />
    <Box flexShrink={1}>
      <Text variant="labelMd">{accountData.institutionName}</Text>
      <Text variant="bodyS" color="secondary_1">
        {accountData.nickname}
      </Text>
    </Box>
  </HStack>
);
