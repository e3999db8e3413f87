import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { rememberUser } from '@/api/credentials';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { StyledInput } from '@/ui/inputs/StyledInput';
import { NavBar } from '@/ui/NavBar';
import { FieldName } from '@/ui/Text';
import { FormPage } from './FormPage';

/** The user's name, saved when they leave its field, and their address, which can't be changed here. */
export default function MyInformationScreen() {
  const { full_name, email } = useAccountContext();
  const [typed, setTyped] = useState<string>(); // until then the field follows the profile
  const name = typed ?? full_name ?? '';
  const saveProfile = useSaveProfile();
  const [isSameUser] = useState(rememberUser); // the page may close because somebody else has come
  const onItsWay = useRef<string>(undefined);
  async function save() {
    if (!isSameUser()) return;
    onItsWay.current = name;
    await saveProfile({ full_name: name });
    onItsWay.current = undefined;
  }

  const keep = useEffectEvent(() => {
    if (name !== (onItsWay.current ?? full_name ?? '')) void save(); // the field has lost its focus before, and saved
  });
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileMyInfoView);
    return () => keep();
  }, []);

  return (
    <FormPage header={<NavBar title={strings.myInformation} />}>
      <FieldName>{strings.name}</FieldName>
      <StyledInput
        aria-label={strings.name}
        placeholder={strings.name}
        value={name}
        onChangeText={setTyped}
        onBlur={() => void save()}
        autoCapitalize="words"
        autoComplete="name"
      />
      <FieldName>{strings.email}</FieldName>
      <StyledInput aria-label={strings.email} placeholder={strings.email_2} value={email ?? ''} editable={false} />
    </FormPage>
  );
}
