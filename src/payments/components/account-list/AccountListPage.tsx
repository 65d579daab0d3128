/*
 * Lays out a list of payment methods as a scrolling radio group with a caption, or an illustration
 * and a note when there are no rows. The children stand below in both cases, so a guest without
 * methods still gets the buttons.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { Box, Center, ScrollView, Text } from '@/universal-components';
import { Illustrations } from '@/vq-design-system/src';
import { Actions, Info, Page } from '../layout';

/**
 * `rows` is rendered as an array, so each element needs its own key.
 */
interface AccountListPageProps extends PropsWithChildren {
  /** Radio rows, one for each method. */
  rows: ReactElement[];
  /** For the view that scrolls. */
  testID: string;
}

/** The account's methods in either layer, above the children, which are its buttons. */
export function AccountListPage({ rows, testID, children }: AccountListPageProps) {
  const { formatMessage } = useIntl();
  // Used twice: as the visible caption, and as the accessible name of the radio group.
  const caption = formatMessage({ id: 'accountDefault' });
  return (
    <Page flex={1} gap="4">
      {rows.length > 0 ? (
        <Box flex={1}>
          <Text variant="copyTwo" textAlign="right" mb="2" mr="2">
            {caption}
          </Text>
          <ScrollView testID={testID}>
            <Box
              role="radiogroup"
              accessibilityLabel={caption}
              bg="white"
              borderRadius={12}
              overflow="hidden"
            >
              {rows}
            </Box>
          </ScrollView>
        </Box>
      ) : (
        <Center flex={1} gap="4">
          <Illustrations.GiftCardSmall />
          <Info>{formatMessage({ id: 'noPaymentMethodOnFile' })}</Info>
        </Center>
      )}
      <Actions>{children}</Actions>
    </Page>
  );
}
