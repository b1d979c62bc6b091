/*
 * Shows the frame around a form in three shapes: still, scrolling under a picture with a fixed
 * bar, and with a collapsing header. The still one has a real input that controls its button,
 * while the scrolling ones are filled with plain paragraphs.
 */
import { BaseForm } from '@components/BaseForm';
import { CustomButton } from '@components/CustomButton';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { useState } from 'react';
import { View } from 'react-native';

/**
 * Drawn inline, so no file or network is needed. The xmlns attribute has to stay, as an SVG used
 * as an image isn't drawn without it.
 */
const picture =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="tomato" d="M0 0h4v3H0z"/></svg>';

const press = () => undefined;

/**
 * The spacing alone is taller than the frame of 480: 150 above, 15 below and 29 gaps of 15 make
 * 600. The content therefore scrolls whatever the text size.
 */
const Paragraphs = () => (
  <View style={{ padding: 15, paddingTop: 150, gap: 15 }}>
    {Array.from({ length: 30 }, (_, line) => `Ingrediente ${line + 1}`).map(text => (
      <CustomText key={text}>{text}</CustomText>
    ))}
  </View>
);

const Still = () => {
  const [value, setValue] = useState('');
  // An empty string disables the button; a single character, even a space, enables it.
  return (
    <BaseForm showButton primaryBtn buttonTitle="Guardar" buttonDisabled={!value} onSubmit={press}>
      <CustomTextInput underline title="Código" value={value} onChange={setValue} />
    </BaseForm>
  );
};

export const height = 480;

export const examples = {
  'Without scrolling': Still,
  'With picture and fixed bar': () => (
    <BaseForm
      scrollable
      uri={picture}
      backgroundColor="#ffffff"
      bottomFixedComponent={<CustomButton primaryBtn title="Pagar" onPress={press} style={{ margin: 10 }} />}
    >
      <Paragraphs />
    </BaseForm>
  ),
  'Collapsing header (with ?os=ios)': () => (
    <BaseForm parallax scrollable uri={picture} showButton buttonTitle="Guardar" onSubmit={press}>
      <Paragraphs />
    </BaseForm>
  ),
};
