import { useEffect, useRef } from 'react';

/** Runs once each time that a request ends with an error; one from before doesn't count. */
export const useFailure = <Failure>(
  loading: boolean,
  error: Failure,
  onFailure: (error: NonNullable<Failure>) => void,
) => {
  const wasLoading = useRef(loading);
  useEffect(() => {
    const hasEnded = wasLoading.current && !loading;
    wasLoading.current = loading;
    if (hasEnded && error) onFailure(error);
  });
};
