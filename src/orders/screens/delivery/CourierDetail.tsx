/*
 * Shows who brings the order and lets the guest call them. The card starts with the name and a
 * contact button; pressing it opens a second row with the phone number as a link and a button that
 * closes the row again. Name and number may each be missing, and each then has a text in its
 * place.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { writePhoneNumber } from '@/core/forms/phoneNumber';
import { openExternalLink } from '@/core/navigation/externalLink';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Center, Header, HStack, Icon, Pressable } from '@/universal-components';
import { Icons } from '@/vq-design-system/src';
import { Card, CardText, PAGE_BACKGROUND } from '../../components/cardParts';

const colors = {
  courierInfoColor: Styles.color.black,
  contactInfoColor: Styles.color.black,
  iconXFill: Styles.color.black,
};

/** Kept out of recorded sessions. */
const privateData = { dataSet: { private: true } };

/**
 * The same icon for every courier; nothing in the driver record changes it.
 */
const CourierImage = () => <Icons.Delivery color="coffeeBrown" />;

/**
 * The driver may be absent, null or have empty fields: the name falls back with ||, so an empty
 * string also shows the 'noCourierName' text. The name and the phone link both carry the private
 * mark, and anything new that shows the courier's data needs it too.
 */
export function CourierDetail({
  driver,
}: {
  driver?: { name?: string | null; phoneNumber?: string | null } | null;
}) {
  const { formatMessage } = useIntl();
  // While this is true the contact button is disabled, so the row can be closed only by its own
  // close button.
  const [isContactOpen, setIsContactOpen] = useState(false);
  // Kept as it came, because the tel: link is built from this value and not from the formatted
  // text.
  const phoneNumber = driver?.phoneNumber;
  // Either the formatted number or the text that there is none. In the second case the row still
  // opens, but the link is disabled and loses its underline, so no tel: address is opened without
  // a number.
  const phoneText = phoneNumber ? writePhoneNumber(phoneNumber) : formatMessage({ id: 'noCourierPhone' });
  return (
    <Card>
      <Header m="0" textTransform="uppercase" variant="headerFour">
        {formatMessage({ id: 'yourCourier' })}
      </Header>
      <HStack alignItems="center" mt="3" space="3">
        <Center bg={PAGE_BACKGROUND} height={48} rounded="full" testID="driver-img" width={48}>
          <CourierImage />
        </Center>
        <CardText
          {...privateData}
          bold
          color={colors.courierInfoColor}
          flex={1}
          numberOfLines={1}
          testID="driver-name"
        >
          {driver?.name || formatMessage({ id: 'noCourierName' })}
        </CardText>
        <ActionButton
          disabled={isContactOpen}
          maxWidth="$32"
          onPress={() => setIsContactOpen(true)}
          size={ActionButtonSizes.SMALL}
          testID="driver-contact"
          variant={ActionButtonVariants.OUTLINE}
        >
          {formatMessage({ id: 'contact' })}
        </ActionButton>
      </HStack>
      {isContactOpen && (
        <HStack borderColor={Styles.color.grey.four} borderTopWidth={1} mb="-3" mt="4" pt="2">
          <Pressable
            {...privateData}
            accessibilityLabel={`${formatMessage({ id: 'contactCourier' })} ${phoneText}`}
            disabled={!phoneNumber}
            flex={1}
            justifyContent="center"
            onPress={() => openExternalLink(`tel:${phoneNumber}`)}
            role="link"
            testID="driver-phone"
          >
            <CardText color={colors.contactInfoColor} underline={Boolean(phoneNumber)}>
              {phoneText}
            </CardText>
          </Pressable>
          <Pressable
            accessibilityLabel={formatMessage({ id: 'close' })}
            onPress={() => setIsContactOpen(false)}
            p={15}
            role="button"
            testID="driver-contact-close"
          >
            <Icon color={colors.iconXFill} size={14} variant="cancel" />
          </Pressable>
        </HStack>
      )}
    </Card>
  );
}
