/** Each icon has a file of its own; the package's main entry loads all 2,500. */
declare module 'lucide/dist/esm/icons/*' {
  import type { IconNode } from 'lucide';

  const icon: IconNode;
  export default icon;
}
