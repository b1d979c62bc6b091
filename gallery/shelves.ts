import type { ComponentType } from 'react';

/**
 * The exports of a file in `examples/`: a component for each state, with its caption as the key. Components that fill
 * their container, such as screens, need a height in the list.
 */
export interface Examples {
  examples: Record<string, ComponentType>;
  height?: number;
  /** Whether the examples share one state, so that they can't be shown together. The list then only links to them. */
  areAlone?: boolean;
}

interface Folder {
  (path: string): Examples;
  keys: () => string[];
}
type Bundler = { context: (folder: string, deep: boolean, pattern: RegExp) => Folder };

const files = (require as unknown as Bundler).context('./examples', false, /\.tsx$/);

/** The examples, by file name. */
export const shelves: Record<string, Examples> = Object.fromEntries(
  files.keys().map(path => [path.replace(/^\.\/|\.tsx$/g, ''), files(path)]),
);
