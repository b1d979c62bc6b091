export interface DateChoice {
  title: string;
  /** Where the picker opens. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onSet: (date: Date) => void;
}

export interface DatePickerProps extends Pick<DateChoice, 'minimumDate' | 'maximumDate'> {
  date: Date | null;
  /** Gets null for as long as there is no date that can be chosen. */
  onChange: (date: Date | null) => void;
}
