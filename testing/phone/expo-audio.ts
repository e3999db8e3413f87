export const setAudioModeAsync = async () => {};

/** The players that are playing now. */
export const playing = new Set<Player>();

class Player {
  play() {
    playing.add(this);
  }
  pause() {
    playing.delete(this);
  }
  /** As in the package: removes the player from a list, but doesn't stop the sound. */
  remove() {}
  release() {
    playing.delete(this);
  }
}

export const createAudioPlayer = () => new Player();
