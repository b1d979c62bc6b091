import { LoadableImage } from '@components/LoadableImage';

const size = { width: 160, height: 120, borderRadius: 10 };
const drawing =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="tomato" d="M0 0h4v3H0z"/></svg>';

export const examples = {
  Loaded: () => <LoadableImage uri={drawing} style={size} />,
  'Can’t be had': () => <LoadableImage uri="http://localhost:9/pizza.png" style={size} />,
  'No picture of its kind': () => <LoadableImage pictures={[]} style={size} />,
};
