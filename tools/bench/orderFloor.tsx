/** The floor of `npm run bench:order`: the app's libraries, asking its questions and drawing the answers from a `Map`. */
import { createNavigationContainerRef } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { useEffect, useSyncExternalStore } from 'react';
import { FormattedNumber } from 'react-intl';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { FloorFrame, Stack } from './FloorFrame';
import type { Question } from './meter.ts';

/** Which documents each screen draws, and how many of them at most. */
const SCREENS = {
  // As many objects of any type as the home page shows tiles without scrolling.
  home: { type: /./, most: 16 },
  sections: { type: /^section$/, most: 20 },
  tiles: { type: /^item$/, most: 500 },
  product: { type: /^item$/, most: 1 },
  cart: { type: /^item$/, most: 4 },
  stores: { type: /^restaurant/, most: 10 },
};
/**
 * The names double as route names: Screens registers a route for each key, and Screen looks its
 * filter up by the route's name.
 */
export type FloorScreen = keyof typeof SCREENS;

export interface FloorStep {
  screen: FloorScreen;
  questions: Question[];
}

interface Entry {
  _id: string;
  __typename?: string;
  name?: string | { locale?: string; en?: string };
  image?: { asset?: { _id?: string } };
}

/**
 * Read once as the module loads. takeNextStep shifts steps off this same array, so the list is
 * used up as the run goes on.
 */
const { steps, images } = (globalThis as unknown as { appSettings: { steps: FloorStep[]; images: string } })
  .appSettings;

/**
 * Replaced as a whole and not changed in place: useSyncExternalStore compares snapshots by
 * identity, so adding to the same Map would redraw nothing.
 */
let entries = new Map<string, Entry>();
const listeners = new Set<() => void>();
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Walks the whole answer and keeps what looks like a document, at whatever depth it stands.
 * Answers may arrive in any order: nothing is awaited between reading and replacing the Map, so
 * none overwrites another's entries.
 */
async function ask({ url, ...request }: Question) {
  const text = await (await fetch(url, request)).text();
  const found: [string, Entry][] = [];
  const collect = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return;
    // An object with an _id but no name is not kept, though the walk still goes on into its
    // values.
    if ('_id' in value && 'name' in value) found.push([String(value._id), value as Entry]);
    Object.values(value).forEach(collect);
  };
  // An empty body becomes null, which collect passes over.
  collect(JSON.parse(text || 'null'));
  if (found.length === 0) return;
  // A document that comes again replaces the earlier one entirely, without merging fields, but
  // keeps its place in the order.
  entries = new Map([...entries, ...found]);
  for (const listener of listeners) listener();
}

const navigation = createNavigationContainerRef<Record<FloorScreen, undefined>>();

/**
 * Navigates before it asks, so the screen first draws what is already known and redraws with each
 * answer that brings documents. The questions of a step go out together. Once the steps run out, a
 * press does nothing.
 */
function takeNextStep() {
  const step = steps.shift();
  if (!step) return;
  navigation.navigate(step.screen, undefined, { pop: true });
  for (const question of step.questions) void ask(question);
}

function Tile({ entry: { name, image } }: { entry: Entry }) {
  // "image-abc-320x200-png" becomes "abc-320x200.png". Without an id there is no file, and the
  // tile goes without a picture.
  const file = image?.asset?._id?.replace(/^image-(.*)-(\w+)$/, '$1.$2');
  return (
    <Pressable accessibilityRole="button" style={styles.tile}>
      {file && <Image source={`${images}/${file}?w=320`} style={styles.picture} />}
      <Text>{typeof name === 'string' ? name : (name?.locale ?? name?.en)}</Text>
      <Text>
        <FormattedNumber value={1.79} style="currency" currency="CAD" />
      </Text>
    </Pressable>
  );
}

/**
 * Stringifying covers plain names and names by language alike. Screen puts the matches first and
 * cuts the list afterwards, so the product screen, with room for one, shows a doughnut if it knows
 * any.
 */
const isDoughnut = ({ name }: Entry) => Number(JSON.stringify(name).includes('Doughnut'));

function Screen({ route }: { route: { name: string } }) {
  const known = useSyncExternalStore(subscribe, () => entries);
  const { type, most } = SCREENS[route.name as FloorScreen];
  // An entry without a type gets an empty string, which none of the patterns match, so no screen
  // shows it.
  const shown = [...known.values()].filter(({ __typename = '' }) => type.test(__typename.toLowerCase()));
  return (
    <View style={styles.screen}>
      <FlatList
        data={[...shown.filter(isDoughnut), ...shown.filter((entry) => !isDoughnut(entry))].slice(0, most)}
        numColumns={2}
        windowSize={5}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <Tile entry={item} />}
      />
      <Pressable testID="next" accessibilityRole="button" onPress={takeNextStep}>
        <Text>Next</Text>
      </Pressable>
    </View>
  );
}

function Screens() {
  // The empty list makes mounting take the first step; the button takes the later ones.
  useEffect(takeNextStep, []);
  return (
    <Stack.Navigator>
      {Object.keys(SCREENS).map((name) => (
        <Stack.Screen key={name} name={name} component={Screen} />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tile: { flex: 1, height: 220 },
  picture: { width: 160, height: 160 },
});

registerRootComponent(() => <FloorFrame navigation={navigation} tab={Screens} />);
