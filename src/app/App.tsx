import { useEffect, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { createKit } from '@/kit/createKit';
import { defaultTheme } from '@/kit/defaultTheme';
import { extendTheme } from '@/kit/extendTheme';

const { Box, Center, Heading, KitProvider, Text, VStack } = createKit(
  extendTheme(defaultTheme, {
    colors: {
      alwaysRed: '#C8102E',
      coffeeBrown: 'rgb(63,32,33)',
      donutCream: 'rgb(221,203,164)',
      donutCreamLighten20: 'rgb(249,245,238)',
    },
  }),
);

const GREETING = 'Good to see you';

function CoffeeCup() {
  return (
    <Center size={176} rounded="full" bg="donutCream">
      <Box w={76} h={10} rounded="full" bg="coffeeBrown" />
      <Center w={68} h={84} mt="1" roundedBottom="2xl" bg="white">
        <Box w="full" h={32} bg="alwaysRed" />
      </Center>
    </Center>
  );
}

function Greeting() {
  return (
    <VStack flex={1} px="8" space="8" alignItems="center" justifyContent="center">
      <CoffeeCup />
      <VStack space="3" alignItems="center">
        <Heading size="2xl" color="coffeeBrown" textAlign="center">
          {GREETING}
        </Heading>
        <Text fontSize="lg" lineHeight="lg" color="coffeeBrown" textAlign="center">
          Fresh coffee, warm donuts and your points: all in one place.
        </Text>
      </VStack>
    </VStack>
  );
}

export function App() {
  const [storage, setStorage] = useState<'reading' | 'ready' | 'failed'>('reading');
  useEffect(() => {
    WebLocalStorage.sync().then(
      () => setStorage('ready'),
      (error) => {
        defaultLogger.error({ error, message: 'The stored values could not be read' });
        setStorage('failed');
      },
    );
  }, []);
  return (
    <KitProvider>
      <Center flex={1} bg="donutCreamLighten20">
        {storage === 'ready' && <Greeting />}
        {storage === 'failed' && (
          <Text px="8" color="coffeeBrown" textAlign="center" accessibilityRole="alert">
            Something went wrong! Please reload the app.
          </Text>
        )}
      </Center>
    </KitProvider>
  );
}
