/*
 * Compares the time to render the same 500 rows with the kit's components and with plain React
 * Native views whose styles are ready beforehand. Both lists have the same rows, texts and
 * nesting, so the ratio shows what the kit's handling of props costs. The loop at the end renders
 * them in turn, drops the first rounds and prints both medians.
 */
import { renderToString } from 'react-dom/server';
import { StyleSheet, Text, View } from 'react-native';
import { createKit } from '../../src/kit/createKit';
import { defaultTheme } from '../../src/kit/theme/defaultTheme';

const ROWS = Array.from({ length: 500 }, (_, id) => ({
  id,
  name: `Coffee ${id}`,
  note: 'Medium, with milk',
  price: '$2.49',
}));
/**
 * Created once, outside the timed part: only rendering with the kit is measured, not building it.
 */
const kit = createKit(defaultTheme);

const KitList = () => (
  <kit.Box bg="kit.surface">
    {ROWS.map(({ id, name, note, price }) => (
      <kit.HStack
        key={id}
        testID={`row-${id}`}
        px="4"
        py="3"
        space="3"
        alignItems="center"
        borderBottomWidth={1}
      >
        <kit.Box size="12" rounded="lg" bg="kit.placeholder" />
        <kit.VStack flex={1} space="1">
          <kit.Text fontWeight="bold" noOfLines={1}>
            {name}
          </kit.Text>
          <kit.Text fontSize="sm" color="kit.muted">
            {note}
          </kit.Text>
        </kit.VStack>
        <kit.Text color="kit.accent">{price}</kit.Text>
      </kit.HStack>
    ))}
  </kit.Box>
);

/**
 * These styles are the counterpart of the props in `KitList`, such as `paddingHorizontal: 16` for
 * `px="4"`. Change both lists together, or the ratio compares different work.
 */
const text = { color: '#1F1A17', fontFamily: 'System', fontSize: 16 };
const styles = StyleSheet.create({
  list: { backgroundColor: '#FFFFFF' },
  row: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 12,
    alignItems: 'center',
    borderBottomWidth: 1,
  },
  picture: { width: 48, height: 48, borderRadius: 8, backgroundColor: '#E9E5E1' },
  texts: { flex: 1, gap: 4 },
  name: { ...text, fontWeight: '700' },
  note: { ...text, fontSize: 14, color: '#6F6661' },
  price: { ...text, color: '#2F5D62' },
});

const PlainList = () => (
  <View style={styles.list}>
    {ROWS.map(({ id, name, note, price }) => (
      <View key={id} testID={`row-${id}`} style={styles.row}>
        <View style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.note}>{note}</Text>
        </View>
        <Text style={styles.price}>{price}</Text>
      </View>
    ))}
  </View>
);

/**
 * `renderToString` finishes the whole list before it returns, so the two clock readings enclose
 * all of the work.
 */
function time(List: () => React.JSX.Element) {
  const start = performance.now();
  renderToString(<List />);
  return performance.now() - start;
}

/**
 * Sorts a copy. With 100 times it takes index 50, the upper of the two middle ones.
 */
const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1];

const WARM_UP = 20;
const ROUNDS = 100;
const kitTimes: number[] = [];
const plainTimes: number[] = [];
for (let round = 0; round < WARM_UP + ROUNDS; round++) {
  // The two are measured in turn, so that other load on the machine affects both.
  const [plain, built] = [time(PlainList), time(KitList)];
  // The first 20 rounds run but don't count, because the engine is still compiling the code then.
  if (round < WARM_UP) continue;
  plainTimes.push(plain);
  kitTimes.push(built);
}
/**
 * The ratio is taken between the medians, not round by round: 4 ms and 6 ms give 1.50.
 */
const [plain, built] = [median(plainTimes), median(kitTimes)];
console.log(
  `500 rows: plain styles ${plain.toFixed(1)} ms, kit ${built.toFixed(1)} ms, ratio ${(built / plain).toFixed(2)}`,
);
// React's server renderer leaves a message channel open, which would keep the process running.
process.exit();
