import { DesignSystemText } from '@components/DesignSystemText';
import { PointsLogo } from '@components/PointsLogo';
import { Touchable } from '@components/Touchable';
import { GAP } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  onPress: () => unknown;
}

/** A row that opens the customer's points. */
export const MenuPointsRow = ({ title, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <PointsLogo style={styles.logo} />
    <DesignSystemText xsBodyBold textProps={{ numberOfLines: 1 }} style={styles.title}>
      {title}
    </DesignSystemText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    marginBottom: GAP,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.oceanGreenSoft,
    ...shadow({ y: 2, opacity: 0.1, radius: 3, elevation: 2 }),
  },
  logo: { width: 60, height: 12 },
  title: { flex: 1, color: colors.seaGreen },
});
