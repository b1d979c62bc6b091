/** Holds back the answers to requests whose address ends like this. */
export const holdAnswers = (address: RegExp) => {
  const network = jest.mocked(globalThis.fetch);
  const answer = network.getMockImplementation() as typeof fetch;
  let held = 0;
  let letArrive = () => {};
  const arrival = new Promise<void>(resolve => {
    letArrive = resolve;
  });
  network.mockImplementation(async (input, init) => {
    if (address.test(String(input))) {
      held += 1;
      await arrival;
    }
    return answer(input, init);
  });
  return {
    /** How many answers were held back. */
    held: () => held,
    /** Lets them arrive. Without this, the waiting request would keep the test's process alive for a minute. */
    arrive: () => {
      network.mockImplementation(answer);
      letArrive();
    },
  };
};
