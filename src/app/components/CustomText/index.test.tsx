/*
 * Pins down which style wins when several flags meet in the two text components. Each case renders
 * one text, merges its styles and compares the result with the expected part. The older component
 * ranks its flags by kind, whereas in the newer one the order in which they are written can
 * decide.
 */
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { render, screen } from '@testing-library/react-native';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

/**
 * Flattening merges nested styles with later ones winning, so the tests see the effective look and
 * not how it was put together.
 */
const lookOf = (text: ReactElement) => {
  render(text);
  return StyleSheet.flatten(screen.getByText('Pizza').props.style);
};

// In the case with `title` and `bold`, `bold` is written last and the title font still wins.
test.each([
  ['no flag', {}, fonts.baseFont],
  ['bold', { bold: true }, fonts.bold],
  ['bold with a colour', { bold: true, emperor: true }, { ...fonts.bold, color: colors.emperor }],
  ['title before bold', { title: true, bold: true }, fonts.titleFont],
  ['a disabled colour under a font', { disabledText: true, primary: true }, { color: colors.gray }],
  ['capitals under a font', { capitalize: true, title: true }, { textTransform: 'none' }],
  ['upper case over a font', { uppercase: true, title: true }, { textTransform: 'uppercase' }],
  ['a flag that is off', { title: false }, fonts.baseFont],
  ['a style over all', { title: true, emperor: true, style: { color: 'red' } }, { color: 'red' }],
])('the older text with %s', (_, flags, expected) => {
  // `toMatchObject` compares only the listed properties, so a case can check a colour alone.
  expect(lookOf(<CustomText {...flags}>Pizza</CustomText>)).toMatchObject(expected);
});

// The order of the keys inside these objects is part of the test, so sorting them would break
// cases. `heading` brings its own colour: `error` written after it gives error500, written before
// it grey900. `mHeading` leaves an earlier `basil500` in place.
test.each([
  ['no flag', {}, fonts.xsBody],
  ['the font written last', { sBody: true, mBody: true }, fonts.mBody],
  ['the other font written last', { mBody: true, sBody: true }, fonts.sBody],
  [
    'font, colour and place',
    { center: true, basil500: true, mHeading: true },
    { ...fonts.mHeading, color: colors.basil500, textAlign: 'center' },
  ],
  ['a font variant over a colour', { basil500: true, heading: true }, { color: colors.grey900 }],
  ['a colour after a font variant', { heading: true, error: true }, { color: colors.error500 }],
  ['a colour before a font variant', { error: true, heading: true }, { color: colors.grey900 }],
  ['disabled', { basil500: true, disabled: true }, { color: colors.basil500, opacity: 0.25 }],
])('the design system’s text with %s', (_, flags, expected) => {
  expect(lookOf(<DesignSystemText {...flags}>Pizza</DesignSystemText>)).toMatchObject(expected);
});
