/** The font files, as the bundler imports them. */
export const fontFiles = {
  regular: require('@assets/fonts/CrustoSans-Regular.ttf') as number,
  mediumCondensed: require('@assets/fonts/CrustoSans-MediumCondensed.ttf') as number,
  icons: require('@assets/fonts/CrustoIcons.ttf') as number,
  bold: require('@assets/fonts/CrustoSans-Bold.ttf') as number,
};
