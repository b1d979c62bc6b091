/*
 * Shows loaders, error states and a component wrapped for network errors. The wrapped one gets its
 * error flag from local state, and trying again flips that flag.
 */
import { CustomText } from '@components/CustomText';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { useToggle } from '@utils/useToggle';
import { withNetworkError } from '../../src/app/unused/withNetworkError';

export const height = 560;

interface PizzaProps {
  error: boolean;
  onRetry: () => void;
}

/**
 * The first two functions pick the error flag and the retry handler out of the props, so the
 * wrapper doesn't depend on their names.
 */
const Pizza = withNetworkError<PizzaProps>(
  ({ error }) => error,
  ({ onRetry }) => onRetry,
)(() => <CustomText title>Pizza Margarita</CustomText>);

const Disconnected = () => {
  // Starts with the error set. The first retry turns it off, as a connection that has come back
  // would.
  const [error, toggle] = useToggle(true);
  return <Pizza error={error} onRetry={toggle} />;
};

export const examples = {
  'Pizza box': () => <Loader pizzaBox />,
  Spinner: () => <Loader />,
  'Error with retry': () => <ErrorState description="El servidor no responde." />,
  'Nothing to do': () => (
    <ErrorState
      title="Estás fuera de cobertura"
      description="Todavía no llegamos a tu dirección."
      handleError={null}
    />
  ),
  'No connection until another try': Disconnected,
};
