import type { Country } from '@constants/countries';
import { buildKeys } from '../config/buildKeys';

/** These modules must exist only once, because components and hooks of different copies don't work together. */
const SHARED = ['react', 'react/jsx-runtime', 'react/jsx-dev-runtime', 'react-native', 'react-redux'];

type Keys = Readonly<Record<string, string>>;

/**
 * Loads modules as a build for the given country would, in a module graph of their own:
 * `const { formatMoney } = inCountry('pt', () => require('./money') as typeof import('./money'))`.
 */
export const inCountry = <Module>(country: Country, load: () => Module, keys: Keys = {}): Module => {
  const before = { ...process.env };
  for (const [key, value] of Object.entries({ ...buildKeys({ COUNTRY: country }), ...keys })) {
    process.env[`EXPO_PUBLIC_${key}`] = value;
  }
  try {
    return isolated(load);
  } finally {
    process.env = before;
  }
};

const isolated = <Module>(load: () => Module): Module => {
  const shared = SHARED.map(name => [name, jest.requireActual(name)] as const);
  let loaded: { module: Module } | undefined;
  jest.isolateModules(() => {
    for (const [name, module] of shared) jest.doMock(name, () => module);
    loaded = { module: load() };
  });
  for (const [name] of shared) jest.dontMock(name);
  if (!loaded) throw new Error('Nothing was loaded');
  return loaded.module;
};
