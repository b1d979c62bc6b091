/** Stands for whoever isn't signed in, where the device keeps something for each customer. */
export const INVITED_USER_ID = -1;
