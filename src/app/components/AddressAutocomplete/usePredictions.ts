import { placesAutocompleteConfig } from '@constants/places';
import { type AutocompleteRow, findPlaces } from '@services/delivery/places';
import { useEffect, useState } from 'react';

const SHORTEST_TEXT = 4;

/** The places that a text may mean, once nobody has typed for a moment. An empty text looks for nothing. */
export const usePredictions = (text: string) => {
  const [predictions, setPredictions] = useState<readonly AutocompleteRow[]>([]);
  useEffect(() => {
    let isCurrent = true;
    setPredictions([]);
    if (text.length < SHORTEST_TEXT) return;
    const timer = setTimeout(async () => {
      const found = await findPlaces(text);
      if (isCurrent) setPredictions(found);
    }, placesAutocompleteConfig.debounce);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text]);
  return predictions;
};
