import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { TabLayer, TabLayers } from './TabLayer';

const tabs = ['home', 'profile'];
let go: (tab: string) => void;

function Tabs() {
  const [shown, setShown] = useState('home');
  useEffect(() => {
    go = setShown;
  }, []);
  return (
    <TabLayers>
      {tabs.map((tab) => (
        <TabLayer key={tab} shown={tab === shown}>
          <Text>{tab}</Text>
        </TabLayer>
      ))}
    </TabLayers>
  );
}

test('a tab leaves the window, however quickly the user goes on to another one', async () => {
  const app = await renderApp(<Tabs />);
  const press = (tab: string) => act(async () => go(tab));
  const pause = () => act(() => new Promise((done) => setTimeout(done, 50)));
  await press('profile');
  await pause();
  await press('home');
  await pause();

  jest.useFakeTimers(); // the phone is still rendering the profile when the next press comes
  await press('profile');
  await press('home');
  jest.useRealTimers();
  await pause();
  // 2 means in front, 0 means removed from the window
  const layers = app.UNSAFE_getAllByType(TabLayer).map((layer) => layer.findByType('RNSScreen' as never));
  expect(layers.map(({ props }) => props.activityState)).toEqual([2, 0]);
});
