/** For tests to set and read. */
export const disk = {
  /** The contents of all files, by their path inside of the app's folder. */
  files: new Map<string, string>(),
  /** The app's folder. An iPhone gives it another name with each update. */
  home: 'file:///app-1/',
};

const pathIn = (uri: string) => (uri.startsWith(disk.home) ? uri.slice(disk.home.length) : undefined);

class Entry {
  readonly uri: string;
  constructor(...parts: (string | Entry)[]) {
    this.uri = parts.map((part) => (part instanceof Entry ? part.uri : part).replace(/\/$/, '')).join('/');
    if (!this.uri.startsWith('file:')) throw new Error(`No file: ${this.uri}`); // such as "ph:", an iPhone's library
  }
  get name() {
    return this.uri.split('/').at(-1)!;
  }
}

export class File extends Entry {
  static downloadFileAsync = async (_url: string, to: File) => to;
  get exists() {
    return disk.files.has(pathIn(this.uri) ?? '');
  }
  async copy(to: File) {
    if (!this.exists) throw new Error(`There is no ${this.uri}`);
    disk.files.set(pathIn(to.uri)!, disk.files.get(pathIn(this.uri)!)!);
  }
  delete() {
    if (!disk.files.delete(pathIn(this.uri) ?? '')) throw new Error(`There is no ${this.uri}`);
  }
}

export class Directory extends Entry {
  exists = true;
  create() {}
  list = () =>
    [...disk.files.keys()].map((path) => new File(disk.home + path)).filter(({ uri }) => uri.startsWith(this.uri));
  delete = () => this.list().forEach((file) => file.delete());
}

export const Paths = {
  get document() {
    return new Directory(disk.home, 'Documents');
  },
  get cache() {
    return new Directory(disk.home, 'Caches');
  },
};
