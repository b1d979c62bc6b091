// Written by `npm run pictures`.
export const ofFailures = {
  ic_error_warning: require('./ic_error_warning.svg') as number,
  ic_network_error: require('./ic_network_error.svg') as number,
};
