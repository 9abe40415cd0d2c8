/*
 * Combines the switch for contact from the public profile with the doctor's reply time. The switch
 * saves as soon as it is changed, though turning it off asks first. The two parts load separately,
 * so a failure in one leaves the other in place: the switch gives way to a failure notice, while
 * the reply time disappears.
 */
import { StyleSheet } from 'react-native';

import { FailedPart, getFailed } from '@/components/fetched/FailedPart';
import { Switch } from '@/components/inputs/Switch';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { loc } from '@/core/localisation';
import { RefusedError, showToast } from '@/core/logger';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { showAlert } from '@/platform/alert';
import { useMutation, useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { GET_PROFILE } from '@/store/user/queries';
import { usePublicPractitioner } from '@/store/user/usePublicPractitioner';

import { ReplyTimeBlock } from './ReplyTimeBlock';
import { GET_PROFILE_CHAT_ENABLED, GET_REPLY_TIME, UPDATE_PROFILE_CHAT_ENABLED } from './requests';

/** Whether patients may write from the public profile, and how fast they are answered. */
export function MessagesFromProfile() {
  // Removes just the switch; the reply time below doesn't depend on this toggle.
  const isChatDisabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.ChatInputDisabled);
  return (
    <StretchedScrollView>
      <ResponsiveContainer style={styles.content}>
        {!isChatDisabled && <ProfileContact />}
        <ReplyTime />
      </ResponsiveContainer>
    </StretchedScrollView>
  );
}

function ProfileContact() {
  const query = useQuery(GET_PROFILE_CHAT_ENABLED);
  const { action: update } = useMutation(UPDATE_PROFILE_CHAT_ENABLED);
  const failed = getFailed(query);
  // The boolean itself arrives in a field called `id`. It is undefined until loaded, which differs
  // from false: the switch shows off in both cases, but can be pressed only once the value is
  // known.
  const stored = query.data?.profileChatEnabled?.id;
  // The first argument is the stored value and the second saves a new one. The comparison with
  // `true` turns undefined into false.
  const contact = useInstantSetting(stored === true, async (isEnabled) => {
    const answer = await update({ variables: { input: { isEnabled } } });
    // Here too `id` carries the resulting state: a truthy one ends quietly, anything else brings
    // up the toast about deactivation.
    if (answer.data?.updateProfileChatEnabled?.id) return;
    const key = 'chat_for_doctors_sidebar_settings_deactivation_chat_on_profile_toast';
    showToast({ message: loc.t(key) });
  });

  // Cancelling never reaches `contact.choose`, so the setting keeps its value and nothing is sent.
  const confirmOff = () =>
    showAlert(
      loc.t('chat_for_doctors_sidebar_settings_deactivate_modal_title'),
      loc.t('chat_for_doctors_sidebar_settings_deactivate_modal_text'),
      [
        { text: loc.t('cancel'), style: 'cancel' },
        {
          text: loc.t('chat_for_doctors_sidebar_settings_deactivate_modal_cta_confirm'),
          // The one place where the contact is switched off; the switch itself calls `choose`
          // directly for turning on alone.
          onPress: () => contact.choose(false),
        },
      ],
    );

  return (
    <>
      <QvText color="gray600">{loc.t('messages_settings_page_messages_from_profile_descr')}</QvText>
      {failed ? (
        <FailedPart name={loc.t('chat_for_doctors_sidebar_settings_toggle')} {...failed} />
      ) : (
        <Switch
          label={loc.t('chat_for_doctors_sidebar_settings_toggle')}
          value={contact.value}
          onValueChange={(isEnabled) => (isEnabled ? contact.choose(true) : confirmOff())}
          loading={query.loading || contact.isSaving}
          // Nobody knows what it would change.
          disabled={typeof stored !== 'boolean'}
        />
      )}
      <QvDivider />
    </>
  );
}

/**
 * The HTTP status that `ReplyTime` takes as "no figure" instead of as a failure.
 */
const NOT_FOUND = 404;

function ReplyTime() {
  // 0 stands for an id not known yet and skips the query below; the block is then drawn without a
  // time.
  const id = useQuery(GET_PROFILE).data?.getProfile?.kelvoraDoctorId ?? 0;
  const { data, error } = useQuery(GET_REPLY_TIME, { variables: { id }, skip: !id });
  const { isPublicPractitioner } = usePublicPractitioner();
  // A refusal with 404 doesn't count, so the block still appears, without a figure. A refusal with
  // 500, or an error of another class such as a lost connection, hides it.
  const hasFailed = error && !(error instanceof RefusedError && error.status === NOT_FOUND);
  // Stands after all the hooks, which must run on every render whatever is shown.
  if (hasFailed || isPublicPractitioner) return null;
  return <ReplyTimeBlock replyTime={data?.replyTime?.avgChatReplyRateMs} />;
}

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 16 } });
