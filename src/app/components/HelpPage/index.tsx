/*
 * Frames a help page in a scroll view, with the search header above the page's own content. It
 * owns the flag for the results: focus in the field sets it, and a press that no child handles
 * clears it.
 */
import { colors } from '@theme/colors';
import { withoutOutline } from '@theme/withoutOutline';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { HelpHeader } from './HelpHeader';

/**
 * The page's own styles come after these props and win over them, while the keyboard setting can
 * be replaced.
 */
interface Props extends ComponentProps<typeof ScrollView> {
  children: ReactNode;
}

/** The frame of the help pages, with the search. A press outside the results hides them. */
export const HelpPage = ({ children, ...scrolling }: Props) => {
  const [showsResults, setShowsResults] = useState(true);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrolling}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => setShowsResults(false)}
        style={styles.touchArea}
      >
        <HelpHeader showsResults={showsResults} onSearch={() => setShowsResults(true)} />
        {children}
      </Pressable>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  touchArea: { flexGrow: 1, ...withoutOutline },
});
