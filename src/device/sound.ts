import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Plays one of the app's sounds once, even if the phone is set to silent. Returns a function that stops it. */
export function playSound(source: number): () => void {
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  const player = createAudioPlayer(source);
  player.play();
  return () => {
    player.remove(); // only takes it off the module's list: the sound goes on until `release`
    player.release();
  };
}
