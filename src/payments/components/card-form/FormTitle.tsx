import { HStack, PaymentIcons, Text, VStack } from '@/vq-design-system/src';

/** Names the cards that the form takes. */
export const FormTitle = ({ title, additionalText }: { title: string; additionalText?: string }) => (
  <VStack space="2">
    <Text variant="labelMd" testID="titleText">{`${title}:`}</Text>
    <HStack space="2">
      <PaymentIcons.Mastercard variant="small" testID="mastercard" />
      <PaymentIcons.Visa variant="small" testID="visa" />
      <PaymentIcons.Amex variant="small" testID="amex" />
      <PaymentIcons.Discover variant="small" testID="discover" />
      <PaymentIcons.KelmsCreditCard variant="small" testID="kelmsCreditcard" />
    </HStack>
    {additionalText && (
      <Text variant="bodyS" color="secondary_1" testID="additionalText">
        {additionalText}
      </Text>
    )}
  </VStack>
);
