import { pictures } from '@assets';
import { BusinessHoursList } from '@components/BusinessHoursList';
import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { isIos } from '@constants/device';
import { openOutside } from '@platform/links/openOutside';
import type { Store } from '@services/models/store';
import { strings } from '@translations/orders';
import { normalizeSchedules } from '@translations/schedules';
import { useToggle } from '@utils/useToggle';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from './SectionHeader';

/** Shows the order's store and its phone number. */
export const StoreDataPanel = ({ store }: { store: Store }) => {
  const [isOpen, toggle] = useToggle();
  const call = () => openOutside(`${isIos ? 'telprompt' : 'tel'}:${store.phone}`);
  return (
    <View style={styles.section}>
      <SectionHeader title={strings.STORE_DATA()} isOpen={isOpen} onToggle={toggle} />
      <Collapsible collapsed={!isOpen}>
        <View style={styles.content}>
          <View style={styles.row}>
            <PictureView source={pictures.ic_local} style={styles.icon} />
            <CustomText bold textProps={{ numberOfLines: 1 }} style={styles.name}>
              {store.name}
            </CustomText>
          </View>
          <CustomText>{store.textAddress}</CustomText>
          <BusinessHoursList data={normalizeSchedules(store.businessHours)} />
          {Boolean(store.phone) && (
            <DesignSystemButton
              link
              leftIconName="call-outline"
              title={store.phone}
              onPress={call}
              style={styles.call}
            />
          )}
        </View>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { width: '100%' },
  content: { gap: 8, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  name: { flex: 1 },
  call: { alignSelf: 'flex-start' },
});
