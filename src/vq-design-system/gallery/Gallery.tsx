/*
 * Shows the sample pages under a row of links for page, colour mode and text size. These choices
 * live in the address and not in React state: they are read once when the module loads, and a link
 * writes a new address, which loads everything again. A view can therefore be reopened or shared
 * by its address alone.
 */
import { IntlProvider } from 'react-intl';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import english from '@/core/locale/messages/en';
import { HStack, ScrollView, VStack } from '../src/components/primitives/layout/layout';
import { Text } from '../src/components/primitives/text/Text';
import { darkTheme } from '../src/theme/darkTheme';
import { lightTheme } from '../src/theme/lightTheme';
import { useVqdsFonts } from '../src/theme/useVqdsFonts';
import { VqdProvider } from '../src/VqdProvider';
import { enlargeText } from './enlargeText';
import { examples } from './examples';

const TEXT_SIZES = { small: 0.85, normal: 1, large: 1.4 };

/** The address says what is shown: "?page=buttons&mode=dark&text=large". */
const address = new URLSearchParams(globalThis.location?.search);
/**
 * Empty stands for all pages, which is also the outcome where there is no `location`.
 */
const page = address.get('page') ?? '';
/**
 * Anything but "dark" gives the light theme.
 */
const theme = address.get('mode') === 'dark' ? darkTheme : lightTheme;
const textSize = TEXT_SIZES[(address.get('text') ?? 'normal') as keyof typeof TEXT_SIZES];

function show(name: string, value: string) {
  address.set(name, value);
  // Assigning `search` makes the browser load the page anew, and only that rereads the constants
  // above. The other choices are kept: `show('text', 'large')` on "?page=button&mode=dark" leads
  // to "page=button&mode=dark&text=large".
  globalThis.location.search = address.toString();
}

/**
 * The empty value is a real choice and is labelled "all".
 */
const Choices = ({ name, values }: { name: string; values: string[] }) => (
  <HStack space="3" flexWrap="wrap">
    {values.map((value) => (
      <Text key={value} variant="linkS" color="primaryAccent_1" onPress={() => show(name, value)}>
        {value || 'all'}
      </Text>
    ))}
  </HStack>
);

const Page = ({ name }: { name: string }) => {
  // Held under a capitalised name because JSX would take a lowercase one for a built-in element.
  const Examples = examples[name];
  return (
    <VStack space="4.5" testID={`page-${name}`}>
      <Text variant="headingL">{name}</Text>
      <Examples />
    </VStack>
  );
};

/** Every component in its states, for those who build the app. */
export function Gallery() {
  // Draws nothing until the fonts are ready.
  if (!useVqdsFonts()) return null;
  // A name that isn't among the pages falls back to showing them all.
  const pages = page in examples ? [page] : Object.keys(examples);
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <IntlProvider locale="en-CA" defaultLocale="en-US" messages={english}>
        <VqdProvider theme={enlargeText(theme, textSize)}>
          <ScrollView flex={1} backgroundColor="surface_1">
            <VStack p="4" space="6">
              <VStack space="2" testID="choices">
                <Choices name="page" values={['', ...Object.keys(examples)]} />
                <Choices name="mode" values={['light', 'dark']} />
                <Choices name="text" values={Object.keys(TEXT_SIZES)} />
              </VStack>
              {pages.map((name) => (
                <Page key={name} name={name} />
              ))}
            </VStack>
          </ScrollView>
        </VqdProvider>
      </IntlProvider>
    </GestureHandlerRootView>
  );
}
