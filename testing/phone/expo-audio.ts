export const setAudioModeAsync = async () => {};

/** The players that can be heard. */
export const playing = new Set<Player>();

class Player {
  play() {
    playing.add(this);
  }
  pause() {
    playing.delete(this);
  }
  /** Takes it off a list of the package's; it sounds on. */
  remove() {}
  release() {
    playing.delete(this);
  }
}

export const createAudioPlayer = () => new Player();
