import { pictures } from '@assets';
import { BaseForm } from '@components/BaseForm';
import { CustomText } from '@components/CustomText';
import { EstimatedDeliveryTime } from '@components/EstimatedDeliveryTime';
import { deliveryActions } from '@state/delivery/actions';
import { getDeliveryDays, getScheduledDelivery } from '@state/delivery/schedule';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { ownTexts } from '@translations/tables';
import { deliveryDateTimeFormat } from '@utils/dates';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeliveryTimeOption } from './DeliveryTimeOption';

const strings = ownTexts(
  {
    inTheMoment: 'Lo antes posible',
    scheduledDelivery: 'Hora programada',
    waitTime: 'Elige el tiempo de espera',
    confirm: 'Confirmar',
  },
  {
    inTheMoment: 'O mais rápido possível',
    scheduledDelivery: 'Horário agendado',
    waitTime: 'Escolha o tempo de espera',
    confirm: 'Confirme',
  },
);

/** Lets the customer choose between a delivery as soon as possible and a scheduled one. */
export const DeliveryTime = ({ navigation }: ScreenProps<'DeliveryTime'>) => {
  const dispatch = useAppDispatch();
  const { deliveryTime, selectedStore } = useAppSelector(({ delivery }) => delivery);
  const hoursAhead = useAppSelector(({ settings }) => settings.orderSettings.maxHoursOrderDelay);
  const [schedule, setSchedule] = useState(() =>
    getScheduledDelivery(getDeliveryDays(selectedStore, hoursAhead), deliveryTime),
  );
  const [isScheduled, setIsScheduled] = useState(schedule !== null);
  const paymentMethod = navigation.getParam('selectedPaymentMethod');

  const openSchedule = () =>
    navigation.navigate('ScheduleDeliveryTime', {
      schedule: schedule ?? undefined,
      onSubmit: chosen => {
        setSchedule(chosen);
        setIsScheduled(true);
      },
    });

  const confirm = () => {
    const chosen = isScheduled ? schedule : null;
    dispatch(deliveryActions.setDeliveryTime(chosen));
    navigation.getParam('onSubmit')?.(chosen);
    navigation.goBack();
    // Scheduled orders must be paid online.
    if (!paymentMethod || (chosen && !paymentMethod.isOnline)) navigation.navigate('ModalPaymentMethods');
  };

  return (
    <BaseForm showButton primaryBtn buttonTitle={strings.CONFIRM()} onSubmit={confirm} style={styles.form}>
      <View role="radiogroup" style={styles.options}>
        <DeliveryTimeOption
          icon={pictures.flash}
          title={strings.IN_THE_MOMENT()}
          selected={!isScheduled}
          onPress={() => setIsScheduled(false)}
        >
          <EstimatedDeliveryTime estimatedTime={selectedStore?.deliveryWaitTime ?? 0} />
        </DeliveryTimeOption>
        <DeliveryTimeOption
          icon={pictures.clock}
          title={strings.SCHEDULED_DELIVERY()}
          selected={isScheduled}
          onPress={openSchedule}
        >
          <CustomText secondary>
            {schedule ? deliveryDateTimeFormat(schedule) : strings.WAIT_TIME()}
          </CustomText>
        </DeliveryTimeOption>
      </View>
    </BaseForm>
  );
};

const styles = StyleSheet.create({ form: { paddingTop: 15 }, options: { gap: 12 } });
