import { placesAutocompleteConfig } from '@constants/places';
import { type AutocompleteRow, findPlaces } from '@services/delivery/places';
import type { ApiResponse } from '@services/http/response';
import { useEffect, useState } from 'react';

const SHORTEST_TEXT = 4;

type Answer = ApiResponse<readonly AutocompleteRow[]>;

/** Returns the suggestions for a text once the customer has stopped typing; null before that, and for short texts. */
export const usePredictions = (text: string) => {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [attempt, setAttempt] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks the same again
  useEffect(() => {
    let isCurrent = true;
    setAnswer(null);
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
