import { execFileSync, spawnSync } from 'node:child_process';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = (): string | undefined =>
  NAMES.map(name => spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim()).find(path => path !== '');

const canInstallPackages = () => process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0;

const install = () => {
  const run = (command: string, ...args: string[]) => execFileSync(command, args, { stdio: 'inherit' });
  if (canInstallPackages()) {
    run('apt-get', 'update', '-q');
    run('apt-get', 'install', '-qy', 'chromium');
  } else {
    run('npx', 'playwright', 'install', 'chromium');
  }
};

/** Finds Chromium or Chrome, or installs Chromium. Without a path, Playwright uses its own browser. */
export const findBrowser = (): string | undefined => {
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  try {
    install();
  } catch {
    console.error('The journeys need Chromium or Chrome. Install one, or name it: CHROMIUM=/path npm test');
    process.exit(1);
  }
  return onPath();
};
