import { useEffect, useState } from 'react';
import { listen } from '@/base/events';
import { useAuth } from '@/state/AuthProvider';
import { OpinatWebView } from './OpinatWebView';

const none = { uri: '', title: '', waveId: '' };

/** Shows the survey that a feature requests when it ends. Mounted once, on the screen below all features. */
export function OpinatHost() {
  const { profile } = useAuth();
  const [survey, setSurvey] = useState(none);
  useEffect(
    () =>
      listen('refreshOpinatScreen', ({ showOpinat, uri = '', title = '', waveId = '' }) =>
        setSurvey(showOpinat ? { uri, title, waveId } : none),
      ),
    [],
  );
  return (
    <OpinatWebView
      param={{
        ...survey,
        name: profile?.firstName,
        id: profile?.uuid,
        email: profile?.email,
        phone: profile?.primaryContactNumber,
      }}
    />
  );
}
