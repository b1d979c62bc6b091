/** Returns the promise's result, or `otherwise` if it takes longer than `timeout` milliseconds. */
export const noLaterThan = <Value>(timeout: number, result: Promise<Value>, otherwise: Value) => {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<Value>(resolve => {
    timer = setTimeout(resolve, timeout, otherwise);
  });
  return Promise.race([result, late]).finally(() => clearTimeout(timer));
};
