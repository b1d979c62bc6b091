export interface DateChoice {
  title: string;
  /** The date that is selected at first. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onSet: (date: Date) => void;
}

export interface DatePickerProps extends Pick<DateChoice, 'minimumDate' | 'maximumDate'> {
  date: Date | null;
  /** Receives the selected date, or null if it isn't valid. */
  onChange: (date: Date | null) => void;
}
