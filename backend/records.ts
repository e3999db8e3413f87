/** One size of a picture. `title`: "origin" (true size), "middle" (~600 wide), "large" (~900), "small" (~300). */
export interface Slice {
  url: string;
  width: number;
  height: number;
  title: string;
}

/** A picture: all four sizes, in the order above, since some readers go by the title and others by the place. */
export interface Pic {
  slices_info: Slice[];
}
