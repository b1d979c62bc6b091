import { pictures } from '@assets';
import { BaseForm } from '@components/BaseForm';
import { BirthdateField } from '@components/BirthdateField';
import { Card } from '@components/Card';
import { SwitchField } from '@components/CustomSwitch';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { showAlert } from '@components/showAlert';
import { isIos } from '@constants/device';
import { CHANGE_FIELDS } from '@constants/formFields';
import { defaultErrorMessage, recoverPasswordErrorMessage } from '@screens/Auth/recoverPasswordErrors';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { strings as app } from '@translations/app';
import { dateFormat } from '@utils/dates';
import { useSchemaForm } from '@utils/useSchemaForm';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { boolean, object, string } from 'yup';
import { LockedField } from './LockedField';
import { strings } from './strings';

const { NEWSLETTER_SUBSCRIPTION } = CHANGE_FIELDS;

type Values = {
  birthdate: string;
  newsletterSubscription: boolean;
  /** Whether the customer refuses marketing messages, which is how the question is asked. */
  declinesPoll: boolean;
};

const schema = object({
  birthdate: string().required(() => app.REQUIRED_VALIDATION()),
  newsletterSubscription: boolean().required(),
  declinesPoll: boolean().required(),
});

/** Shows a customer's personal data, and lets them be changed. */
export const AccountConfiguration = ({ navigation }: ScreenProps<'AccountConfiguration'>) => {
  const dispatch = useAppDispatch();
  const { currentUser, currentUserLoading, recoverPasswordLoading } = useAppSelector(({ auth }) => auth);
  const birthdate = currentUser?.birthdate ? dateFormat(currentUser.birthdate) : '';
  const form = useSchemaForm<Values>(schema, {
    birthdate,
    newsletterSubscription: currentUser?.subscription ?? false,
    declinesPoll: currentUser?.acceptPoll === false,
  });

  if (!currentUser) return null;
  const { name, email, phone, socialLogin } = currentUser;

  const save = form.handleSubmit(({ declinesPoll, ...values }) =>
    dispatch(authActions.updateUserData({ ...values, ...(name && { name }), acceptPoll: !declinesPoll })),
  );

  const changePassword = async () => {
    const answer = await dispatch(authActions.recoverPassword(email, false, true));
    if (answer?.ok === false) showAlert(recoverPasswordErrorMessage(answer.problem) ?? defaultErrorMessage());
  };

  return (
    <BaseForm scrollable customStyle={styles.content} keyboardShouldPersistTaps="handled">
      <PictureView source={pictures.img_profile_bg} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.cards}>
        <Card style={styles.card}>
          <View style={styles.badge}>
            <PictureView source={pictures.ic_profile_colors} style={styles.picture} />
          </View>
          <LockedField icon={pictures.ic_user} label={strings.NAME()} value={name} />
          <LockedField icon={pictures.ic_mail} label={strings.EMAIL()} value={email} />
          <LockedField icon={pictures.ic_phone} label={strings.PHONE()} value={phone ?? ''} />
          <FormProvider {...form}>
            {birthdate ? (
              <LockedField icon={pictures.ic_cake} label={strings.BIRTHDATE()} value={birthdate} />
            ) : (
              <BirthdateField title={strings.BIRTHDATE()} placeholder={strings.BIRTHDATE()} />
            )}
            <View style={styles.information}>
              <PictureView source={pictures.lock_small} style={styles.lock} />
              <CustomText disclaimer style={styles.lockText}>
                {`${strings.LOCK_TEXT()} `}
                <CustomText disclaimer link onPress={() => navigation.navigate('ContactForm')}>
                  {strings.SEND_CONTACT_REQUEST()}
                </CustomText>
              </CustomText>
            </View>
            <SwitchField name={NEWSLETTER_SUBSCRIPTION} title={app.ACCEPT_NEWSLETTER_SUBSCRIPTION()} />
            <SwitchField name="declinesPoll" title={app.ACCEPT_POLL()} />
          </FormProvider>
          <DesignSystemButton
            large
            primary
            title={strings.SAVE()}
            loading={currentUserLoading}
            onPress={save}
          />
        </Card>
        <Card>
          <DesignSystemButton
            large
            secondary
            borderless
            title={strings.CHANGE_PHONE()}
            onPress={() => navigation.navigate('PhoneConfiguration', { phone })}
          />
        </Card>
        {!socialLogin && (
          <Card>
            <DesignSystemButton
              large
              secondary
              borderless
              title={strings.CHANGE_PASSWORD()}
              loading={recoverPasswordLoading}
              onPress={changePassword}
            />
          </Card>
        )}
        {isIos && (
          <Card>
            <DesignSystemButton
              large
              secondary
              borderless
              title={strings.DELETE_ACCOUNT()}
              textStyle={styles.deletion}
              onPress={() => navigation.navigate('DeleteAccount')}
            />
          </Card>
        )}
      </View>
    </BaseForm>
  );
};

const BADGE = 60;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  cards: { gap: 12, padding: margins.card.around, paddingTop: 16 + BADGE / 2 },
  card: { gap: 12, padding: margins.card.within, paddingTop: BADGE / 2 + 12 },
  badge: {
    position: 'absolute',
    top: -BADGE / 2,
    alignSelf: 'center',
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: colors.white,
  },
  picture: { width: 38, height: 38 },
  information: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    backgroundColor: colors.wildSand,
  },
  lock: { width: 12, height: 12 },
  lockText: { flex: 1 },
  deletion: { color: colors.thunderbird },
});
