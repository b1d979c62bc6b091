import { Children, isValidElement, type ReactNode } from 'react';

interface Props {
  fields: Partial<Record<string, true>>;
  /** Fields, each with its `name`. */
  children: ReactNode;
}

/** Leaves out the fields that the country's bills don't have. */
export const CountryFieldFilter = ({ fields, children }: Props) =>
  Children.toArray(children).filter(
    child => isValidElement<{ name: string }>(child) && fields[child.props.name],
  );
