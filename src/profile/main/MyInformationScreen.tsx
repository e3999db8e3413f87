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
import { FormPage } from '../parts/FormPage';

/** The user's name, saved when they leave its field, and their e-mail address, which can't be changed here. */
export default function MyInformationScreen() {
  const { full_name, email } = useAccountContext();
  const [typed, setTyped] = useState<string>(); // undefined until the user types: the field shows the profile's name
  const name = typed ?? full_name ?? '';
  const saveProfile = useSaveProfile();
  const [isSameUser] = useState(rememberUser); // the page may close because another user has signed in
  const sent = useRef<string>(undefined);
  function save() {
    if (name === (sent.current ?? full_name ?? '') || !isSameUser()) return;
    sent.current = name;
    void saveProfile({ full_name: name }, { isPatient: true });
  }

  const keep = useEffectEvent(save); // the page can close while the field still has the focus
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
        onBlur={save}
        autoCapitalize="words"
        autoComplete="name"
      />
      <FieldName>{strings.email}</FieldName>
      <StyledInput aria-label={strings.email} placeholder={strings.email_2} value={email ?? ''} editable={false} />
    </FormPage>
  );
}
