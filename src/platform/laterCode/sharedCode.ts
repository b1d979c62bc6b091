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

/** Tests have no page. */
const page = typeof document === 'undefined' ? undefined : document;

/** What pieces of later code share comes in a script of its own, which the finished page only names. Browsers only. */
export const runSharedCode = () => {
  const source = page?.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  running ??= source ? run(source) : Promise.resolve();
  running.catch(() => {
    running = undefined;
  });
  return running;
};
