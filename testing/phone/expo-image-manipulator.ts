export const SaveFormat = { JPEG: 'jpeg', PNG: 'png' };

type Size = { width: number; height: number };

/** For tests to set and read. */
export const pictures = {
  /** The size of every photo that is opened. */
  size: { width: 3000, height: 4000 },
  /** What was done with the photos. */
  steps: [] as object[],
  /** How many photos still take memory, some 50 MB each. */
  held: 0,
  /** Whether saving photos fails. */
  isPhoneFull: false,
};

/**
 * Like a native object, it has its fields on the class: spreads and JSON don't see them. Once released, it has none.
 */
class Picture {
  #size?: Size;
  constructor(size: Size) {
    this.#size = size;
    pictures.held++;
  }
  get width() {
    return this.#size!.width;
  }
  get height() {
    return this.#size!.height;
  }
  async saveAsync() {
    if (pictures.isPhoneFull) throw new Error('The phone is full');
    return { uri: 'file:///saved.jpg', width: this.width, height: this.height };
  }
  release() {
    this.#size = undefined;
    pictures.held--;
  }
}

class Work {
  #size: Size;
  constructor(photo: string | Picture) {
    this.#size = typeof photo === 'string' ? pictures.size : { width: photo.width, height: photo.height };
    pictures.held++;
  }
  crop = (box: Size) => this.#do(box);
  resize = (size: Size) => this.#do(size);
  #do(step: Size) {
    pictures.steps.push(step);
    this.#size = { width: step.width, height: step.height };
    return this;
  }
  renderAsync = async () => new Picture(this.#size);
  release() {
    pictures.held--;
  }
}

export const ImageManipulator = { manipulate: (photo: string | Picture) => new Work(photo) };
