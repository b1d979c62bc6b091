/*
 * Fills an ErrorState with the coverage message; given props override its parts.
 */
import { pictures } from '@assets';
import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import { strings } from '@translations/stores';

/**
 * A function, so that the texts are looked up at each call, not once at import.
 */
export const outOfCoverage = () => ({
  asset: pictures.ic_location_error,
  title: strings.OUT_OF_COVERAGE_AREA(),
  description: strings.DIRECTION_WRONG(),
  handleError: null,
});

/** The message for an address without a store nearby. */
export const OutOfCoverageNotice = (props: ErrorStateProps) => <ErrorState {...outOfCoverage()} {...props} />;
