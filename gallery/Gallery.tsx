import { ConnectedDialog } from '@components/ConnectedDialog';
import { CustomText } from '@components/CustomText';
import { store } from '@state/store';
import { colors } from '@theme/colors';
import { useBrandFonts } from '@theme/useBrandFonts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { type Examples, shelves } from './shelves';

const address = new URLSearchParams(window.location.search);
const shown = address.get('show') ?? '';
const state = address.get('state') ?? '';

const open = (show: string, one = '') => {
  window.location.search = new URLSearchParams({ show, ...(one && { state: one }) }).toString();
};

const Links = ({ names, onPress }: { names: readonly string[]; onPress: (name: string) => void }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {names.map(name => (
      <CustomText key={name} link onPress={() => onPress(name)}>
        {name}
      </CustomText>
    ))}
  </ScrollView>
);

const Shelf = ({ examples, height }: Examples) => (
  <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
    {Object.entries(examples).map(([caption, Example]) => (
      <View key={caption} style={styles.example}>
        <CustomText disclaimer onPress={() => open(shown, caption)}>
          {caption}
        </CustomText>
        <View style={height !== undefined && [styles.framed, { height }]}>
          <Example />
        </View>
      </View>
    ))}
  </ScrollView>
);

const Page = () => {
  const shelf = shelves[shown];
  if (!shelf) return <Links names={Object.keys(shelves)} onPress={name => open(name)} />;
  const Alone = shelf.examples[state];
  if (Alone) return <Alone />;
  if (shelf.areAlone) return <Links names={Object.keys(shelf.examples)} onPress={one => open(shown, one)} />;
  return <Shelf {...shelf} />;
};

/**
 * Shows the shared components in their states. `/` lists all files, `/?show=Buttons` shows the examples of one file,
 * and `/?show=Buttons&state=…` shows a single example in the whole window.
 */
export const Gallery = () =>
  useBrandFonts() && (
    <Provider store={store}>
      <SafeAreaProvider>
        <GestureHandlerRootView style={styles.page}>
          <Page />
          <ConnectedDialog />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { padding: 15, gap: 20 },
  example: { gap: 6 },
  framed: { borderWidth: 1, borderColor: colors.separator },
});
