import { useWindowDimensions } from 'react-native';

/**
 * Whether a header above choices would leave too little room for them, so that it scrolls with them. Customers can zoom
 * in at any time.
 */
export const useIsLow = () => useWindowDimensions().height < 500;
