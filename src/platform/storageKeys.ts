// Every key that the app stores. Installed apps hold data under these names: never rename one, typos included.

export type KeyValueKey =
  | 'locale' // the chosen language
  | '@isAppIntroDone' // "true" once the introduction is over, "false" while a registration is unfinished
  | '@givenName' // the name that was typed during registration
  | '@is-first-time-login' // the first-login offer has been shown
  | '@RememberMe' // the user name that prefills the login form
  | '@Biometrics' // the user name for which biometric login is on
  | '@identifierAduit' // the identifier typed at login, for the audit log
  | 'notRegErrCount' // how many identifiers were rejected as not registered
  | 'notRegErrCountTime' // when the last one was rejected, in Unix seconds
  | '@AuthData' // the signed-in user, as JSON
  | '@NORMALLOGIN' // when the session began
  | '@NONREGLOGIN' // when a session without an account began
  | '@IDLETIMESTAMP' // the time from which the idle timeout counts
  | '@mylifecard' // never written; removed at logout
  | '@isOnBoardingQuestionnaireVisited' // the onboarding questionnaire need not be offered again
  | 'OnboardQuest@Intro' // if present, the questionnaire's intro page is skipped
  | 'LifeCard@Intro' // the life card's intro page has been seen
  | 'isPromoBanner' // the home tab has shown its promotion
  | '@suggestionModal' // "true" while the suggestion sheet is due on the home tab
  | '@policyData' // the selected policy, as JSON
  | 'audioCallTrigger' // an audio call to a doctor was started
  | '@myDeepLinkUrl' // the last segment of an app link that is still to be opened
  | 'isPushNotificationAllowed' // whether notifications were allowed at the last check
  | 'pushNotificationProfile' // what was last registered for push notifications
  | '@PolicyNotification' // the id of a pushed offer that is still to be opened
  | 'membership-upgrade-success' // the profile whose upgrade is still to be announced
  | '@region' // the region of the Ramadan timetable
  | '@toggle' // whether Ramadan reminders are on
  | '@sehriReminder' // the chosen lead times before sehri, as JSON
  | '@iftarReminder' // the chosen lead times before iftar, as JSON
  | '@ramadanReminderPlan' // the times from which Ramadan reminders are scheduled, as JSON
  | '@waterReminderPlan'; // the settings from which water reminders are scheduled, as JSON

export type SecureKey =
  | '@Token' // the access token
  | '@RefreshToken' // the token that renews it
  | '@Issuer' // who issued both: "PING" or "VITALIS"
  | '@cookie' // the login server's cookie, from the single-step login
  | '@pfcookie' // the login server's cookie, from the end of a login flow
  | '@username' // the user name of the last login
  | 'userName' // never written; removed when the app's data is cleared
  | '@BiometricCredentials' // the user name and password for biometric login, as JSON
  | '@bioskip'; // read at login to skip the offer of biometric login
