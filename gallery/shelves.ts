import type { ComponentType } from 'react';

/**
 * What a file in `examples/` exports: a component for each state, by a caption. Screens and whatever else
 * fills its container name the height that they get in the list.
 */
export interface Examples {
  examples: Record<string, ComponentType>;
  height?: number;
  /** Each changes the one state that all would show, so the list only leads to them. */
  areAlone?: boolean;
}

interface Folder {
  (path: string): Examples;
  keys: () => string[];
}
type Bundler = { context: (folder: string, deep: boolean, pattern: RegExp) => Folder };

const files = (require as unknown as Bundler).context('./examples', false, /\.tsx$/);

/** By file name. */
export const shelves: Record<string, Examples> = Object.fromEntries(
  files.keys().map(path => [path.replace(/^\.\/|\.tsx$/g, ''), files(path)]),
);
