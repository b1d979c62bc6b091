/** What only dialogs show. */
export const dialogs = {};
