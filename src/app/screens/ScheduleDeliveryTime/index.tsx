import { pictures } from '@assets';
import { BaseForm } from '@components/BaseForm';
import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { SlotSheet } from '@components/SlotSheet';
import { Touchable } from '@components/Touchable';
import { sides } from '@constants/products';
import { type DeliveryDay, getDeliveryDays } from '@state/delivery/schedule';
import { useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts(
  {
    chooseDaySubtitle: 'Seleccionar un día',
    chooseTimeSubtitle: 'Seleccionar horario',
    submit: 'Seleccionar',
  },
  { chooseDaySubtitle: 'Selecione um dia', chooseTimeSubtitle: 'Selecionar horário', submit: 'Selecione' },
);

/** The screen for choosing the half-hour of a scheduled delivery. */
export const ScheduleDeliveryTime = ({ navigation }: ScreenProps<'ScheduleDeliveryTime'>) => {
  const before = navigation.getParam('schedule');
  const store = useAppSelector(({ delivery }) => delivery.selectedStore);
  const hoursAhead = useAppSelector(({ settings }) => settings.orderSettings.maxHoursOrderDelay);
  const [days] = useState(() => getDeliveryDays(store, hoursAhead));
  const [day, setDay] = useState<DeliveryDay | undefined>(
    () =>
      days.find(({ name }) => name === before?.scheduledDeliveryDay.name) ??
      days.find(({ slots }) => slots.length > 0),
  );
  const [slot, setSlot] = useState(before?.scheduledDeliveryTime);
  const [isOpen, setIsOpen] = useState(false);

  const chooseDay = (chosen: DeliveryDay | undefined) => {
    if (chosen?.id === day?.id) return;
    setDay(chosen);
    setSlot(undefined);
  };

  const submit = () => {
    if (!day || !slot) return;
    const { slots: _, ...scheduledDeliveryDay } = day;
    navigation.getParam('onSubmit')?.({ scheduledDeliveryDay, scheduledDeliveryTime: slot });
    navigation.goBack();
  };

  return (
    <BaseForm
      scrollable
      showButton
      primaryBtn
      buttonTitle={strings.SUBMIT()}
      buttonDisabled={!slot}
      onSubmit={submit}
      customStyle={styles.content}
    >
      <View>
        <View style={styles.heading}>
          <PictureView source={pictures.calendar} style={styles.icon} />
          <CustomText bold>{strings.CHOOSE_DAY_SUBTITLE()}</CustomText>
        </View>
        <CustomCheckboxList
          items={days}
          enabledItems={days.filter(({ slots }) => slots.length > 0).map(({ option }) => option)}
          selected={day ? [{ ...day, side: sides.ALL, quantity: 1 }] : []}
          onChange={(_, [chosen]) => chooseDay(chosen)}
          checkboxContainerStyle={styles.day}
        />
        <View style={styles.heading}>
          <PictureView source={pictures.clock} style={styles.icon} />
          <CustomText bold>{strings.CHOOSE_TIME_SUBTITLE()}</CustomText>
        </View>
        <Touchable onPress={() => setIsOpen(true)} style={styles.field}>
          <CustomText>{slot?.format ?? strings.CHOOSE_TIME_SUBTITLE()}</CustomText>
          <PictureView source={pictures.arrow_small} style={styles.arrow} />
        </Touchable>
      </View>
      <SlotSheet
        visible={isOpen}
        slots={day?.slots ?? []}
        selected={slot}
        onConfirm={setSlot}
        onClose={() => setIsOpen(false)}
      />
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 16 },
  icon: { width: 20, height: 20 },
  arrow: { width: 12, height: 12 },
  day: { width: '30%' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 4,
  },
});
