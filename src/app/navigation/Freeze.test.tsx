/*
 * Checks that a frozen screen wakes up with the context it missed, and that freezing doesn't set
 * off an endless run of commits. The first test puts one `Freeze` inside another, as a screen
 * inside the tabs, and changes the language while it is frozen. The second freezes two siblings
 * through an observable.
 */
import { render, screen } from '@testing-library/react-native';
import {
  createContext,
  memo,
  Profiler,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Text, View } from 'react-native';
import { createObservable } from '@/core/utils/observable';
import { Freeze } from './Freeze';

const Language = createContext('');
const Words = () => <Text>{useContext(Language)}</Text>;
/**
 * `memo` without props stops redraws that come from above, so a new language can reach `Words`
 * only through the context.
 */
const Page = memo(() => (
  <View>
    <Words />
  </View>
));
const Screen = memo(({ freeze }: { freeze: boolean }) => (
  <Freeze freeze={freeze}>
    <Page />
  </Freeze>
));
const Tabs = memo(({ isCovered, isTabLeft }: { isCovered: boolean; isTabLeft: boolean }) => (
  <Freeze freeze={isCovered}>
    <Screen freeze={isTabLeft} />
  </Freeze>
));

it.each([false, true])(
  'wakes up with what has changed meanwhile (tabs covered too: %s)',
  async (isCovered) => {
    const app = (language: string, isTabLeft: boolean, covered: boolean) => (
      <Language value={language}>
        <Tabs isCovered={covered} isTabLeft={isTabLeft} />
      </Language>
    );
    await render(app('en', false, false));
    await screen.rerender(app('en', true, false));
    // When `isCovered` is true both levels ask to freeze. The inner one has registered with the
    // outer, whose count is 1, so only the inner suspends.
    await screen.rerender(app('en', true, isCovered));
    await screen.rerender(app('fr', true, isCovered));
    // Hidden elements are searched as well, so this shows that the frozen screen wasn't drawn in
    // French, not just that it is out of sight.
    expect(screen.queryByText('fr', { includeHiddenElements: true })).toBeNull();
    await screen.rerender(app('fr', false, false));
    expect(screen.getByText('fr')).toBeOnTheScreen();
  },
);

const covering = createObservable(false);

function OneAfterTheOther() {
  const first = useSyncExternalStore(covering.subscribe, covering.get);
  const [second, setSecond] = useState(false);
  // The layout effect freezes the second screen in a commit of its own, straight after that of the
  // first.
  useLayoutEffect(() => setSecond(first), [first]);
  return (
    <>
      <Screen freeze={first} />
      <Screen freeze={second} />
    </>
  );
}

it('comes to rest when two screens freeze one just after the other', async () => {
  const onCommit = jest.fn();
  await render(
    <Profiler id="screens" onRender={onCommit}>
      <OneAfterTheOther />
    </Profiler>,
  );
  // Inside `act` no timer would get a turn.
  const environment = jest.replaceProperty(
    globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean },
    'IS_REACT_ACT_ENVIRONMENT',
    false,
  );
  covering.set(true);
  // Real time has to pass here, so that commits that keep following one another can add up.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  environment.restore();
  expect(onCommit.mock.calls.length).toBeLessThan(10);
});
