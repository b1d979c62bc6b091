import { changeColorOpacity } from './colors';
import { buildCustomStyles, getCustomStyles } from './flagStyles';
import { fonts } from './fonts';
import { textStyles, textVariants } from './textStyles';
import { fontMaker } from './typography';

test('a font is complete, with the face’s colour unless one is given', () => {
  expect(fontMaker()).toEqual({
    fontFamily: 'Crusto Sans',
    fontWeight: '400',
    fontSize: 16,
    lineHeight: 24,
    color: '#333333',
    textTransform: 'none',
  });
  expect(fontMaker({ weight: 'Bold', size: 14, color: '' })).toMatchObject({
    fontFamily: 'CrustoSans-Bold',
    lineHeight: 21,
    color: '#151515',
  });
  expect(fonts.baseFont.color).toBe('#6F6F6F');
});

test('labels stand on a line as high as their letters, headings on a higher one', () => {
  expect(fonts.xsLabel).toMatchObject({ fontFamily: 'CrustoSans-MediumCondensed', lineHeight: 16 });
  expect(fonts.mHeading).toMatchObject({ fontSize: 23, lineHeight: 34.5, textTransform: 'uppercase' });
});

test.each([
  ['#F5F5F5', undefined, '#F5F5F500'],
  ['#F5F5F5', 0.5, '#F5F5F57f'],
  ['#F5F5F5', 1, '#F5F5F5ff'],
  ['#F5F5F5', 1.2, '#F5F5F5'],
  ['#F5F5F5', -0.1, '#F5F5F5'],
  ['#DDD', 0.25, '#DDDDDD3f'],
])('the colour %s at opacity %s', (color, opacity, expected) => {
  expect(changeColorOpacity(color, opacity)).toBe(expected);
});

test('a list of flags decides by its own order, a merged style by the caller’s', () => {
  const flags = { title: true, bold: true, center: false };
  expect(getCustomStyles(textVariants, flags, textStyles)).toEqual([textStyles.bold, textStyles.title]);

  const table = { small: { fontSize: 1, color: 'red' }, large: { fontSize: 9 } };
  const names = ['small', 'large'];
  expect(buildCustomStyles(names, { large: true, small: true }, table)).toEqual({
    fontSize: 1,
    color: 'red',
  });
  expect(buildCustomStyles(names, { small: true, large: true }, table)).toEqual({
    fontSize: 9,
    color: 'red',
  });
  expect(buildCustomStyles(names, { small: true, large: false }, table)).toEqual(table.small);
});

test.each([
  [{ width: 350, height: 680 }, [10, 10, 10]],
  [{ width: 700, height: 1360 }, [20, 20, 15]],
  [{ width: 1360, height: 700 }, [20, 20, 15]],
])('sizes on a window of %j', (size, expected) => {
  jest.isolateModules(() => {
    jest.doMock('@constants/device', () => ({ WINDOW_WIDTH: size.width, WINDOW_HEIGHT: size.height }));
    const { scale, verticalScale, moderateScale } = require('./scaling') as typeof import('./scaling');
    expect([scale(10), verticalScale(10), moderateScale(10)]).toEqual(expected);
  });
});
