const run = (source: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = source;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`${source} didn't load`));
    };
    document.head.append(script);
  });

let running: Promise<void> | undefined;

/** The browser's page. It is missing in tests. */
const page = typeof document === 'undefined' ? undefined : document;

/**
 * Runs the script that several separately loaded parts share. The page only names its address. This is for browsers
 * only.
 */
export const runSharedCode = () => {
  const source = page?.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  running ??= source ? run(source) : Promise.resolve();
  running.catch(() => {
    running = undefined;
  });
  return running;
};
