/*
 * Draws a coloured label with a round medal over its left end, both taken from the looks of the
 * given level. A level without a look gets no badge.
 */
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';
import { levelLooks } from './levelLooks';

const SIZE = scale(28);

/** Tells for which level an offer is that the customer can't buy yet. */
export const LevelBadge = ({ level }: { level: number }) => {
  const look = levelLooks[level];
  if (!look) return null;
  return (
    <View style={styles.badge}>
      <View style={[styles.pill, { backgroundColor: look.color }]}>
        <CustomText style={[fonts.tagCrustoPointsMultiplier, styles.text, { color: look.textColor }]}>
          {`${strings.EXCLUSIVE()} ${look.name()}`.toUpperCase()}
        </CustomText>
      </View>
      <PictureView source={look.badge} style={styles.medal} />
    </View>
  );
};

/**
 * The label begins at the middle of the medal and its text 4 points past the medal's edge: with a
 * `SIZE` of 28, the margin of 14 and the padding of 18 put the text at 32. The medal is positioned
 * absolutely and adds no height, so `minHeight` reserves the room for it.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 4, left: 4, minHeight: SIZE, justifyContent: 'center' },
  pill: {
    minHeight: 24,
    justifyContent: 'center',
    marginLeft: SIZE / 2,
    paddingLeft: SIZE / 2 + 4,
    paddingRight: 12,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
  },
  text: { fontSize: 12, lineHeight: 16 },
  medal: { position: 'absolute', left: 0, width: SIZE, height: SIZE },
});
