/**
 * Opens the app in a browser, with the local backend beside it, and says where it is once it answers.
 * `PORT` is the app's port, `BACKEND_PORT` the backend's; `COUNTRY` and `ENVIRONMENT` choose the build.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { connect } from 'node:net';
import { buildKeys } from '../config/buildKeys';

const port = process.env.PORT ?? '8081';
const isLocal = (process.env.ENVIRONMENT ?? 'local') === 'local';

const children: ChildProcess[] = [];

/** Ends a command with everything that it has started, because each one has a process group of its own. */
const end = ({ pid }: ChildProcess) => {
  try {
    if (pid) process.kill(-pid);
  } catch {
    // The command has already ended.
  }
};

const stop = (code: number) => {
  children.forEach(end);
  process.exit(code);
};

/** Runs a command. Its output is only shown if it ends, which no command here should do by itself. */
const run = (command: string, ...args: string[]) => {
  const child = spawn(command, args, {
    env: { ...process.env, BROWSER: 'none' },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  let output = '';
  const keep = (chunk: Buffer) => {
    output = (output + chunk).slice(-10_000);
  };
  child.stdout?.on('data', keep);
  child.stderr?.on('data', keep);
  child.on('exit', code => {
    console.error(`${command} ${args.join(' ')} has ended:\n${output}`);
    stop(code ?? 1);
  });
  children.push(child);
};

const text = async (address: string): Promise<string | null> => {
  const response = await fetch(address).catch(() => null);
  return response?.ok ? response.text() : null;
};

/** Waits until the page and its code can be loaded. */
const untilReady = async (address: string) => {
  for (;;) {
    const page = await text(address);
    const script = page?.match(/<script src="([^"]+)"/)?.[1]?.replaceAll('&amp;', '&');
    if (script && (await text(new URL(script, address).href)) !== null) return;
    await new Promise(resolve => setTimeout(resolve, 200));
  }
};

const refuse = (reason: string) => {
  console.error(reason);
  process.exit(1);
};

const checkKeys = () => {
  try {
    buildKeys();
  } catch (error) {
    refuse(error instanceof Error ? error.message : String(error));
  }
};

/** Checks that nothing else uses the port, because it would be mistaken for the app. */
const checkPort = () =>
  new Promise<void>(resolve => {
    const socket = connect(Number(port), 'localhost');
    socket.on('connect', () => refuse(`Port ${port} is taken; choose another with PORT.`));
    socket.on('error', () => resolve());
  });

const openInBrowser = (address: string) => {
  const [command, ...args] = { darwin: ['open'], win32: ['cmd', '/c', 'start'] }[
    process.platform as string
  ] ?? ['xdg-open'];
  if (command) spawn(command, [...args, address], { stdio: 'ignore' }).on('error', () => undefined);
};

process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

/** A `kill` of `npm start` may reach only the shell in which npm runs this. */
const shell = process.ppid;
setInterval(() => process.ppid !== shell && stop(0), 500);

const start = async () => {
  checkKeys();
  await checkPort();
  if (isLocal) run('npx', 'tsx', 'backend/main.ts');
  // The page lets in whom the backend does.
  const host = process.env.BACKEND_HOST ? 'lan' : 'localhost';
  run('npx', 'expo', 'start', '--web', '--host', host, '--port', port);
  const address = `http://localhost:${port}`;
  await untilReady(address);
  console.log(`Crustova is open at ${address}`);
  if (process.stdout.isTTY && !process.env.CI) openInBrowser(address);
};

start();
