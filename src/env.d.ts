/** What the bundler puts in place of Node's globals; nothing else of them exists on a phone. */
declare namespace NodeJS {
  interface ProcessEnv {
    [name: string]: string | undefined;
  }
  interface Process {
    env: ProcessEnv;
  }
  type Require = (path: string) => unknown;
}
declare var process: NodeJS.Process;
declare var require: NodeJS.Require;
