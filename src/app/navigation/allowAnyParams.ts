const WARNING = 'Non-serializable values were found in the navigation state';

// The navigation library warns about callbacks and elements in params, because they can't be stored. This app never
// stores its navigation state, and its sheets receive their content in params.
if (__DEV__) {
  const warn = console.warn.bind(console);
  console.warn = (...texts: unknown[]) => {
    if (!String(texts[0]).startsWith(WARNING)) warn(...texts);
  };
}
