const originOf = (address = '') => (address.startsWith('http') ? new URL(address).origin : []);

/** Returns the rules by which a browser lets the app's page load. They name the servers that the build's keys name. */
export const contentPolicy = (keys: Readonly<Record<string, string>>) => {
  // The sign-in library reads the region from the user pool's id, too.
  const [region] = (keys.USER_POOL_ID ?? '').split('_');
  const signIn = keys.USER_POOL_ENDPOINT
    ? [keys.USER_POOL_ENDPOINT]
    : [`https://cognito-idp.${region}.amazonaws.com`, `https://${keys.DOMAIN}`];
  const addresses = [
    keys.API_BASE_URL,
    keys.HELP_CENTER_URL,
    keys.CONTACT_FORM_URL,
    keys.GOOGLE_MAPS_API_URL,
    keys.LOCAL_SERVICES_URL,
    ...signIn,
  ];
  const servers = [...new Set(addresses.flatMap(address => originOf(address)))].join(' ');
  return [
    "default-src 'none'",
    // The reader of QR codes, where the browser has none, is compiled from a file of the app's own.
    "script-src 'self' 'wasm-unsafe-eval'",
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self'",
    `img-src 'self' data: blob: https: ${servers}`,
    `connect-src 'self' ${servers}`,
    // In a wide window, the page shows itself in a frame of a phone's size.
    "frame-src 'self'",
    "manifest-src 'self'",
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ');
};
