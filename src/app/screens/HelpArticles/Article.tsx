/*
 * Draws one help article as a row that can be pressed, with its answer in a collapsible part
 * below. It keeps no state: the parent decides through isOpen, which turns the arrow and opens the
 * answer, and gets each press back. The parent is also told where the article lies whenever its
 * layout is measured.
 */
import { pictures } from '@assets';
import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { HelpArticle } from '@services/models/help';
import { StyleSheet, View } from 'react-native';

interface Props {
  article: HelpArticle;
  isOpen: boolean;
  onPress: () => void;
  /** Gets the distance from the top of the list. */
  onLayout: (y: number) => void;
}

/** A question, and its answer once it is pressed. */
export const Article = ({ article, isOpen, onPress, onLayout }: Props) => (
  <View onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.y)}>
    <Touchable accessibilityLabel={article.title} aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <PictureView source={pictures.ic_note} style={styles.icon} />
      <CustomText bold style={styles.title}>
        {article.title}
      </CustomText>
      <PictureView
        source={isOpen ? pictures.ic_angle_up_grey : pictures.ic_angle_down_grey}
        style={styles.arrow}
      />
    </Touchable>
    <Collapsible collapsed={!isOpen}>
      <CustomText style={styles.body}>{article.body}</CustomText>
    </Collapsible>
  </View>
);

/**
 * The answer lines up with the title: its left padding of 28 is the icon's width of 18 and the gap
 * of 10.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 18, height: 18 },
  title: { flex: 1 },
  arrow: { width: 15, height: 15 },
  body: { paddingVertical: 8, paddingLeft: 28 },
});
