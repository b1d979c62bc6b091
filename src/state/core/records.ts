/** The counters that decide which answers about a value are still valid. */
interface Turns {
  newestReading: number;
  changesBegun: number;
  changesRunning: Set<Promise<unknown>>;
}

/**
 * Orders requests about the same value. The newest reading counts, and a reading that ran during a change is repeated
 * after it.
 */
export const createRecords = () => {
  const known = new Map<string, Turns>();

  const turnsOf = (record: string) => {
    const turns = known.get(record) ?? { newestReading: 0, changesBegun: 0, changesRunning: new Set() };
    known.set(record, turns);
    return turns;
  };

  return {
    /** Returns the answer, or null if a newer reading has replaced it. */
    read: async <Answer>(record: string, ask: () => Promise<Answer>): Promise<Answer | null> => {
      const turns = turnsOf(record);
      turns.newestReading += 1;
      const reading = turns.newestReading;
      for (;;) {
        while (turns.changesRunning.size > 0) await Promise.allSettled(turns.changesRunning);
        const { changesBegun } = turns;
        const answer = reading === turns.newestReading ? await ask() : null;
        if (reading !== turns.newestReading) return null;
        if (changesBegun === turns.changesBegun) return answer;
      }
    },

    change: async <Answer>(records: readonly string[], ask: () => Promise<Answer>): Promise<Answer> => {
      const changed = records.map(turnsOf);
      const answer = ask();
      for (const turns of changed) {
        turns.changesBegun += 1;
        turns.changesRunning.add(answer);
      }
      try {
        return await answer;
      } finally {
        for (const turns of changed) turns.changesRunning.delete(answer);
      }
    },
  };
};
