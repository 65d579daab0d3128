/*
 * Draws a title with a row of payment icons under it and an optional line of text below.
 * `PaymentMethodTitle` builds on `FormTitle`: it passes its own icons as children, which land
 * after the card icons in the same wrapping row.
 */
import type { PropsWithChildren } from 'react';
import { HStack, PaymentIcons, Text, VStack } from '@/vq-design-system/src';

/**
 * Pass `title` without a colon, since one is appended: 'We take' is shown as 'We take:'.
 */
interface TitleProps {
  title: string;
  additionalText?: string;
}

/** Names the cards that the form takes. Further icons come as children. */
export const FormTitle = ({ title, additionalText, children }: PropsWithChildren<TitleProps>) => (
  <VStack space="2">
    <Text variant="labelMd" testID="titleText">{`${title}:`}</Text>
    <HStack gap="2" flexWrap="wrap">
      <PaymentIcons.Mastercard variant="small" testID="mastercard" />
      <PaymentIcons.Visa variant="small" testID="visa" />
      <PaymentIcons.Amex variant="small" testID="amex" />
      <PaymentIcons.Discover variant="small" testID="discover" />
      <PaymentIcons.KelmsCreditCard variant="small" testID="kelmsCreditcard" />
      {children}
    </HStack>
    {additionalText && (
      <Text variant="bodyS" color="secondary_1" testID="additionalText">
        {additionalText}
      </Text>
    )}
  </VStack>
);

/** Names every way to pay. */
export const PaymentMethodTitle = (props: TitleProps) => (
  <FormTitle {...props}>
    <PaymentIcons.KelmsCard variant="small" testID="kelmsCard" />
    <PaymentIcons.ApplePay variant="small" testID="applePay" />
    <PaymentIcons.GooglePay variant="small" testID="googlePay" />
  </FormTitle>
);
