/** Help and contact. */
export const help = {};
