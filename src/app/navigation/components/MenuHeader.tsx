import { DesignSystemText } from '@components/DesignSystemText';
import { strings } from '@translations/app';

/** The title over the menu, on the brand's green. */
export const MenuHeader = () => (
  <DesignSystemText mHeading white>
    {strings.MENU()}
  </DesignSystemText>
);
