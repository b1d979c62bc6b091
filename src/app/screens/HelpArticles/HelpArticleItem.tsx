import { pictures } from '@assets';
import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { HelpArticle } from '@services/models/help';
import { useLatestCallback } from '@utils/useLatestCallback';
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  article: HelpArticle;
  isOpen: boolean;
  /** A value that changes with each search result that the customer selects, even if it is the same article again. */
  found: unknown;
  onPress: () => void;
  /** Runs when the answer has opened, so that the list can scroll to it. */
  onOpen: (row: RefObject<View | null>) => void;
}

/** A question, whose answer opens when it is pressed. */
export const HelpArticleItem = ({ article, isOpen, found, onPress, onOpen }: Props) => {
  const row = useRef<View>(null);
  const showOpen = useLatestCallback(() => {
    if (isOpen) onOpen(row);
  });

  // An article that is open already remains open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each finding counts
  useEffect(showOpen, [showOpen, found]);

  return (
    <View>
      <View ref={row} collapsable={false}>
        <Touchable
          accessibilityLabel={article.title}
          aria-expanded={isOpen}
          onPress={onPress}
          style={styles.row}
        >
          <PictureView source={pictures.ic_note} style={styles.icon} />
          <CustomText bold style={styles.title}>
            {article.title}
          </CustomText>
          <PictureView
            source={isOpen ? pictures.ic_angle_up_grey : pictures.ic_angle_down_grey}
            style={styles.arrow}
          />
        </Touchable>
      </View>
      <Collapsible collapsed={!isOpen} expandCallback={showOpen}>
        <CustomText style={styles.body}>{article.body}</CustomText>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 18, height: 18 },
  title: { flex: 1 },
  arrow: { width: 15, height: 15 },
  body: { paddingVertical: 8, paddingLeft: 28 },
});
