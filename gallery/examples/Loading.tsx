import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '../../src/app/components/NoConnectionView';

export const height = 560;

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
  'No connection': () => <NoConnectionView handleConnectivity={() => undefined} />,
};
