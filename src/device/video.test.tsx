import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';

const mockFilm = {
  isPlaying: false,
  play: () => (mockFilm.isPlaying = true),
  pause: () => (mockFilm.isPlaying = false),
  addListener: () => ({ remove() {} }),
};
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockFilm, VideoView: () => null }));

test('a film goes on when the user comes back to the app, which had stopped it', async () => {
  const { Video } = jest.requireActual<typeof import('./video')>('./video');
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<Video source="https://films.example/1.mp4" />);
  const tell = (state: 'background' | 'active') =>
    act(async () => listen.mock.calls.forEach(([event, hear]) => event === 'change' && hear(state)));
  await tell('background');
  mockFilm.isPlaying = false; // the phone pauses it
  await tell('active');
  expect(mockFilm.isPlaying).toBe(true);
});
