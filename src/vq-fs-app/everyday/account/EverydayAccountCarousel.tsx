/*
 * Builds a small carousel of action cards, which CashAccountScreen mounts while a card is waiting
 * for activation. Its items are plain data mapped to one shared layout, and pressing any of them
 * opens cashAccountManagementScreen.
 */
import { Box, Carousel, Icons, QuickAction, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';

export function EverydayAccountCarousel() {
  const navigation = useFsNavigation();
  const { everydayAccount, everydaySettings } = getCopy();
  // The key doubles as React key and testID, so it must stay unique. The headline also steers the
  // layout: with one, the item gets the mailbox icon and no explicit accessibility label; without
  // one, the icon is dropped and the settings title becomes the label, so that a screen reader
  // still has something to announce for the button.
  const items = [
    { key: 'activate-card', headline: everydayAccount.cardOnItsWay, text: everydayAccount.activateOrCheck },
    { key: 'placeholder-card', headline: '', text: '' },
  ];
  return (
    <Carousel
      flex={undefined}
      ml="-2"
      itemsInView={1}
      peek={70}
      gap="2"
      displayDot={2}
      variant="positive"
      _paginationDotsContainer={{ mb: '0' }}
    >
      {items.map(({ key, headline, text }) => (
        <Carousel.Item key={key}>
          <QuickAction
            flexGrow={1}
            testID={key}
            accessibilityRole="button"
            accessibilityLabel={headline ? undefined : everydaySettings.title}
            leftSection={
              headline ? (
                <Box
                  width={32}
                  height={32}
                  mr="1"
                  borderRadius="xs"
                  bg="base.coffeeBrown"
                  alignItems="center"
                  justifyContent="center"
                >
                  <Icons.Mailbox color="base.freshWhite" />
                </Box>
              ) : undefined
            }
            _middleSectionContainer={{ alignItems: 'flex-start' }}
            cardProps={{ px: '4' }}
            onPress={() => navigation.navigate('cashAccountManagementScreen')}
          >
            <Text variant="labelMd">{headline}</Text>
            <Text variant="bodyS" color="secondary_1">
              {text}
            </Text>
          </QuickAction>
        </Carousel.Item>
      ))}
    </Carousel>
  );
}
