import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView, type SourceModel } from '@components/PictureView';
import { GAP } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { StyleSheet, View } from 'react-native';

interface Action {
  title: string;
  onPress: () => unknown;
}

interface Props {
  title: string;
  description: string;
  /** The colour of the band at the card's top. */
  fillColor: string;
  asset: SourceModel;
  leftButton: Action;
  rightButton?: Action;
}

/** An announcement about the points programme. */
export const MenuPointsInfoCard = (props: Props) => (
  <View style={styles.card}>
    <View style={[styles.band, { backgroundColor: props.fillColor }]} />
    <PictureView source={props.asset} style={styles.picture} />
    <CustomText bold center textProps={{ numberOfLines: 1 }}>
      {props.title}
    </CustomText>
    <DesignSystemText xxsBody center textProps={{ numberOfLines: 3 }}>
      {props.description}
    </DesignSystemText>
    <View style={styles.buttons}>
      <DesignSystemButton secondary {...props.leftButton} />
      {props.rightButton && <DesignSystemButton primary {...props.rightButton} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    marginBottom: GAP,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow({ y: 2, opacity: 0.1, radius: 3, elevation: 2 }),
  },
  band: { alignSelf: 'stretch', height: 8, marginHorizontal: -16 },
  picture: { width: 60, height: 60 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 8,
    alignSelf: 'stretch',
  },
});
