import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Plays a sound of the app once, also on a phone that is set to silent. The function it gives back ends it. */
export function playSound(source: number): () => void {
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  const player = createAudioPlayer(source);
  player.play();
  return () => {
    player.remove(); // takes it off the module's list, and lets it play on
    player.release();
  };
}
