import { render, screen } from '@testing-library/react-native';
import { createContext, memo, useContext } from 'react';
import { Text, View } from 'react-native';
import { Freeze } from './Freeze';

const Language = createContext('');
const Words = () => <Text>{useContext(Language)}</Text>;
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
    await screen.rerender(app('en', true, isCovered));
    await screen.rerender(app('fr', true, isCovered));
    expect(screen.queryByText('fr', { includeHiddenElements: true })).toBeNull();
    await screen.rerender(app('fr', false, false));
    expect(screen.getByText('fr')).toBeOnTheScreen();
  },
);
