/** Runs asynchronous steps one after the other. A failed step doesn't stop the next. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = last.then(step);
    last = result.catch(() => undefined);
    return result;
  };
};
