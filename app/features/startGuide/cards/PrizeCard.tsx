import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { toPlainText } from '@/components/inputs/html/toPlainText';
import { linkingUrl, linkTo } from '@/core/links';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { copyText } from '@/platform/clipboard';
import { useQuery } from '@/store';
import { GET_SHARE_OPINION_LINK } from '@/store/startGuide/queries';
import { GET_PROFILE } from '@/store/user/queries';

/** A link for patients' opinions, once all steps are done. */
export function PrizeCard({ isUnlocked }: { isUnlocked: boolean }) {
  const link = useQuery(GET_SHARE_OPINION_LINK, { skip: !isUnlocked }).data?.shareOpinionUrl;
  const url = link?.profileUrl;
  return (
    <View
      style={[styles.card, { backgroundColor: isUnlocked ? palette.yellowLight : palette.gray100 }]}
    >
      <QvIcon
        name={isUnlocked ? QvIcons.SymbolsBadgeLike : QvIcons.ActionLock}
        color="yellowDark"
      />
      <QvText type={textTypes.body.medium} align="center">
        {loc.t(
          isUnlocked
            ? 'doctor_app_start_guide_landing_page_prize_unlocked_header'
            : 'doctor_app_start_guide_landing_page_prize_locked_header',
        )}
      </QvText>
      <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
        {loc.t(
          isUnlocked
            ? 'doctor_app_start_guide_landing_page_prize_unlocked_descr'
            : 'doctor_app_start_guide_landing_page_prize_locked_descr',
        )}
      </QvText>
      {url && <ShareLink url={url} />}
    </View>
  );
}

function ShareLink({ url }: { url: string }) {
  const { firstName, lastName } = useQuery(GET_PROFILE).data?.getProfile ?? {};
  const name = { FirstName: firstName ?? '', LastName: lastName ?? '' };

  async function copy() {
    trackEvent('startGuides', 'opinionLink');
    await copyText(url);
    success({ message: loc.t('share_profile_toaster_copied'), asToast: true });
  }
  function shareByMail() {
    trackEvent('startGuides', 'opinionMail');
    const subject = loc.t(
      'doctor_app_start_guide_landing_page_prize_unlocked_share_email_header',
      name,
    );
    const invitation = loc.t(
      'doctor_app_start_guide_landing_page_prize_unlocked_share_email_body1',
      { OpinionUrl: url },
    );
    const wish = loc.t('doctor_app_start_guide_landing_page_prize_unlocked_share_email_body2');
    linkingUrl(linkTo.mail({ subject, body: `${invitation} ${toPlainText(wish)}` }));
  }
  function shareByWhatsapp() {
    trackEvent('startGuides', 'opinionWapp');
    const text = loc.t(
      'doctor_app_start_guide_landing_page_prize_unlocked_share_whatsapp_template',
      name,
    );
    linkingUrl(linkTo.whatsapp({ text: `${text} ${url}` }));
  }

  return (
    <>
      <View style={styles.link}>
        <QvText color="gray600" numberOfLines={2} style={styles.url}>
          {url}
        </QvText>
        <QvIcon
          name={QvIcons.ActionCopy}
          color="gray600"
          accessibilityLabel={loc.t(
            'doctor_app_start_guide_landing_page_prize_unlocked_cta_copy_link',
          )}
          onPress={copy}
        />
      </View>
      <View style={styles.ways}>
        <View style={styles.way}>
          <QvIcon name={QvIcons.ContentMail} accessibilityLabel="E-mail" onPress={shareByMail} />
        </View>
        <View style={styles.way}>
          <QvIcon
            name={QvIcons.SocialWhatsapp}
            accessibilityLabel="WhatsApp"
            onPress={shareByWhatsapp}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.gray300,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginTop: 12,
    paddingLeft: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: palette.gray300,
    backgroundColor: palette.gray100,
  },
  url: { flex: 1, minWidth: 0 },
  ways: { flexDirection: 'row', gap: 16, marginTop: 8 },
  way: { borderRadius: 24, backgroundColor: palette.white },
});
