import { config } from '@/config';

/** The meeting's feature flags. */
export const JITSI_FLAGS = {
  'audio-only.enabled': false,
  'add-people.enabled': false,
  'overflow-menu.enabled': false,
  'settings.enabled': false,
  'chat.enabled': false,
  'invite.enabled': false,
  'meeting-name.enabled': false,
};

export const JITSI_URL = config.ZAYNAX_MEET_HOSTNAME;

/** The web client's toolbar button for each flag. Its overflow menu appears automatically. */
const buttons: Partial<Record<keyof typeof JITSI_FLAGS, string>> = {
  'audio-only.enabled': 'videoquality',
  'add-people.enabled': 'participants-pane',
  'settings.enabled': 'settings',
  'chat.enabled': 'chat',
  'invite.enabled': 'invite',
};
const offered = Object.entries(buttons).filter(([flag]) => JITSI_FLAGS[flag as keyof typeof JITSI_FLAGS]);

const overwrites = {
  toolbarButtons: ['microphone', 'camera', 'toggle-camera', 'hangup', ...offered.map(([, button]) => button)],
  disableInviteFunctions: !JITSI_FLAGS['invite.enabled'],
  hideConferenceSubject: !JITSI_FLAGS['meeting-name.enabled'],
  // The doctor is waiting: skip the prejoin page and the prompt to install the server's own app.
  prejoinConfig: { enabled: false },
  prejoinPageEnabled: false,
  deeplinking: { disabled: true },
  disableDeepLinking: true,
};

/** Serialises a value for an inline script, escaping "<" so that it cannot close the script tag. */
const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The HTML page that embeds the meeting server's web client and posts two messages: "readyToClose" and "failed". */
export const meetingPage = (server: string, room: string) => `<!doctype html>
<html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; background: #000 }</style><body><script>
const server = new URL(${literal(server)});
const tell = (message) => window.ReactNativeWebView.postMessage(message);
const client = document.createElement('script');
client.src = new URL('/external_api.js', server).href;
client.onerror = () => tell('failed');
client.onload = () => {
  const meeting = new JitsiMeetExternalAPI(server.host, {
    roomName: ${literal(room)},
    parentNode: document.body,
    noSSL: server.protocol === 'http:',
    configOverwrite: ${literal(overwrites)},
  });
  meeting.addListener('readyToClose', () => {
    meeting.dispose();
    tell('readyToClose');
  });
};
addEventListener('load', () => document.body.append(client));
</script></body></html>`;
