import { placesAutocompleteConfig } from '@constants/places';
import { type AutocompleteRow, findPlaces } from '@services/delivery/places';
import type { ApiResponse } from '@services/http/response';
import { useEffect, useState } from 'react';

const SHORTEST_TEXT = 4;

type Answer = ApiResponse<readonly AutocompleteRow[]>;

const NOTHING: Answer = { ok: true, data: [] };

/** The places that a text may mean, once nobody has typed for a moment. An empty text looks for nothing. */
export const usePredictions = (text: string) => {
  const [answer, setAnswer] = useState<Answer>(NOTHING);
  const [attempt, setAttempt] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same again
  useEffect(() => {
    let isCurrent = true;
    setAnswer(NOTHING);
    if (text.length < SHORTEST_TEXT) return;
    const timer = setTimeout(async () => {
      const found = await findPlaces(text);
      if (isCurrent) setAnswer(found);
    }, placesAutocompleteConfig.debounce);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, attempt]);
  return { answer, retry: () => setAttempt(attempt + 1) };
};
