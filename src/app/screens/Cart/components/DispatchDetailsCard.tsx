import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/cart';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import { useDispatchInformation } from '../useDispatchInformation';
import { CartCard } from './CartCard';

/** Texts for screen readers. */
const own = ownTexts(
  { edit: 'Cambiar la entrega', deliveryTime: 'Tiempo de Entrega' },
  { edit: 'Alterar a entrega', deliveryTime: 'Tempo de entrega' },
);

/** Shows how, where and when the order arrives. */
export const DispatchDetailsCard = ({ onEdit }: { onEdit: () => void }) => {
  const { title, place, note, origin, time, isDigital = false } = useDispatchInformation();
  return (
    <CartCard title={strings.DELIVER_DETAIL().trim()}>
      <View style={styles.box}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <DesignSystemText xsBodyBold success700>
              {title}
            </DesignSystemText>
            <DesignSystemText>{place}</DesignSystemText>
            {Boolean(note) && <CustomText secondary>{note}</CustomText>}
          </View>
          {!isDigital && (
            <Touchable onPress={onEdit} aria-label={own.EDIT()} hitSlop={12}>
              <Icon name="create-outline" size={24} color={colors.success500} />
            </Touchable>
          )}
        </View>
        <View style={styles.strip}>
          <CustomText style={styles.origin}>{origin}</CustomText>
          {Boolean(time) && (
            <View style={styles.time}>
              <PictureView
                source={pictures.time_small}
                accessibilityLabel={own.DELIVERY_TIME()}
                style={styles.clock}
              />
              <CustomText style={fonts.timeDispatch}>{time}</CustomText>
            </View>
          )}
        </View>
      </View>
    </CartCard>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 12, borderWidth: 1, borderColor: colors.separator, borderRadius: 4, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 2 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: colors.panache,
  },
  origin: { ...fonts.storeDispatch, flex: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  clock: { width: 14, height: 14 },
});
