/** An e-mail or text message that would have gone out: a code, a gift card. */
export interface Mail {
  time: string;
  to: string;
  subject: string;
  text: string;
  /** What the receiver types into the app. */
  code?: string;
}

export const createMail = (): Mail[] => [];
