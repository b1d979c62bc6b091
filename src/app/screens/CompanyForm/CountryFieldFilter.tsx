import { Children, isValidElement, type ReactNode } from 'react';

interface Props {
  fields: Partial<Record<string, true>>;
  /** The form's fields. Each must have a `name`. */
  children: ReactNode;
}

/** Shows only the fields that a company's bill has in this country. */
export const CountryFieldFilter = ({ fields, children }: Props) =>
  Children.toArray(children).filter(
    child => isValidElement<{ name: string }>(child) && fields[child.props.name],
  );
