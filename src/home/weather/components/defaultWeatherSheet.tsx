/*
 * Draws the body and the footer of the sheet that invites a guest to choose a place for the
 * weather. The body is a picture with a temperature over it, then a label, a heading and a text,
 * and it takes nothing from its caller. The footer has two buttons and hands each press to a
 * callback. Neither part keeps state or stores a choice, so the caller decides what a press does.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import { getTestID } from '@/core/utils/general';
import { Box, Button, Chip, HStack, Text, VStack } from '@/vq-design-system/src';
import { area, circle } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import { paperCup, placed, shadow, steam } from '@/vq-design-system/src/components/illustrations/sceneShapes';
import { WeatherIcon } from './WeatherIcon';

/**
 * The numbers are in the scene's 343 by 373 view box, whose ratio the box around it repeats, so
 * change both together. The second area starts at y 318 at the sides and goes down 55, which ends
 * exactly on the bottom edge at 373.
 */
const morning = [
  area('#FCE9C2', circle(172, 250, 150)),
  area('#E2AC72', 'M0 318q172-16 343 0v55H0z'),
  ...placed([shadow(200, 368, 90), ...paperCup, steam('#B9793F')], 'translate(52 122) scale(.6)'),
];

export function DefaultWeatherSheetContent() {
  // The temperature on the picture is a fixed sample, not a reading: region CA gets 18° and any
  // other region 64°, about the same warmth in Fahrenheit.
  const { getLocalizedStringById, getCurrentRegion } = useLocalization();
  return (
    <VStack space="2">
      <Box
        width="100%"
        aspectRatio={343 / 373}
        mb="2"
        borderRadius="md"
        overflow="hidden"
        bg="#F8D9A8"
        aria-hidden
      >
        <Scene viewBox="0 0 343 373" shapes={morning} />
        <HStack
          position="absolute"
          top="4.5"
          alignSelf="center"
          alignItems="center"
          space="2"
          px="4.5"
          py="2"
          borderRadius="full"
          bg="surface_3"
          shadow="0"
        >
          <WeatherIcon icon="partly-cloudy-day" size={48} />
          <Text variant="display">{getCurrentRegion() === 'CA' ? '18°' : '64°'}</Text>
        </HStack>
      </Box>
      <Chip variant="important" alignSelf="flex-start">
        {getLocalizedStringById('defaultWeatherNew')}
      </Chip>
      <Text variant="headingMd" accessibilityRole="header">
        {getLocalizedStringById('defaultWeatherDailyWeatherForecast')}
      </Text>
      <Text variant="bodyMd" color="secondary_1" testID={getTestID('default-weather-description-text')}>
        {getLocalizedStringById('defaultWeatherDescription')}
      </Text>
    </VStack>
  );
}

export function DefaultWeatherSheetFooter({
  onMaybeLater,
  onSetLocation,
}: {
  onMaybeLater: () => void;
  onSetLocation: () => void;
}) {
  const { getLocalizedStringById } = useLocalization();
  return (
    <HStack space="3" width="100%">
      <Button
        flex={1}
        variant="secondary"
        testID={getTestID('default-weather-maybe-later-button')}
        onPress={onMaybeLater}
      >
        {getLocalizedStringById('maybeLater')}
      </Button>
      <Button
        flex={1}
        variant="primary"
        testID={getTestID('default-weather-set-location-button')}
        onPress={onSetLocation}
      >
        {getLocalizedStringById('weatherSetLocation')}
      </Button>
    </HStack>
  );
}
