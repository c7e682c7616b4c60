// Generates the Android and the Xcode project in a temporary folder, with and without Firebase files, and reads them.
import { execFile } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { PermissionsAndroid } from 'react-native';

const root = join(__dirname, '..');
const read = (...path: string[]) => readFileSync(join(...path), 'utf8');

/** Runs a tool without the settings of the shell that runs the tests. */
async function run(folder: string, tool: string, ...args: string[]) {
  const env = {
    PATH: process.env.PATH,
    HOME: process.env.HOME,
    CI: '1',
    EXPO_OFFLINE: '1',
  } as unknown as NodeJS.ProcessEnv;
  const program = join(root, 'node_modules/expo/bin', tool);
  return (await promisify(execFile)(process.execPath, [program, ...args], { cwd: folder, env })).stdout;
}

const folders: string[] = [];
afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** A copy of the project with further files. */
function projectWith(files: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'kestrel-'));
  folders.push(folder);
  for (const name of ['package.json', 'app.config.ts', 'react-native.config.js', 'metro.config.js', 'assets'])
    cpSync(join(root, name), join(folder, name), { recursive: true });
  for (const name of ['node_modules', 'scripts']) symlinkSync(join(root, name), join(folder, name), 'junction');
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);
  return folder;
}

/** The libraries that Gradle or CocoaPods would link, by name. Neither reads `.env`, and nor does this command. */
async function linked(folder: string, platform: string): Promise<Record<string, { root: string }>> {
  return JSON.parse(await run(folder, 'autolinking', 'react-native-config', '--json', '--platform', platform))
    .dependencies;
}

const source = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|web)\./.test(file))
  .map((file) => read(root, 'src', file));

/** The permissions that libraries request for the app, by the call in our code that triggers them. */
const askedByLibraries = [
  { call: 'requestCameraPermissionsAsync', android: ['CAMERA'], ios: ['NSCameraUsageDescription'] },
  { call: 'launchImageLibraryAsync', android: [], ios: ['NSPhotoLibraryUsageDescription'] },
  { call: 'authenticateAsync', android: ['USE_BIOMETRIC'], ios: ['NSFaceIDUsageDescription'] },
  { call: 'createTriggerNotification', android: ['POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED'], ios: [] },
  { call: 'alarmManager', android: ['SCHEDULE_EXACT_ALARM'], ios: [] },
  {
    call: 'mediaCapturePermissionGrantType', // the video call in the web view
    android: ['CAMERA', 'RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS'],
    ios: ['NSCameraUsageDescription', 'NSMicrophoneUsageDescription'],
  },
].filter(({ call }) => source.some((code) => code.includes(call)));

const askedDirectly = Object.keys(PermissionsAndroid.PERMISSIONS).filter((name) =>
  source.some((code) => code.includes('PermissionsAndroid') && new RegExp(`\\b${name}\\b`).test(code)),
);

/** Gradle merges the libraries' manifests into the app's, which may remove permissions. */
function declaredPermissions(manifests: string[]) {
  const tags = manifests.flatMap((manifest) => manifest.match(/<uses-permission\s[^>]*>/g) ?? []);
  const nameOf = (tag: string) => /android\.permission\.(\w+)/.exec(tag)?.[1];
  const removed = tags.filter((tag) => tag.includes('tools:node="remove"')).map(nameOf);
  return tags.map(nameOf).filter((name) => !removed.includes(name));
}

const firebaseFiles = {
  'android.json': '{}',
  'ios.plist': '<?xml version="1.0" encoding="UTF-8"?><plist version="1.0"><dict/></plist>',
  '.env': 'BUILD_NUMBER=42\nGOOGLE_SERVICES_JSON=./android.json\nGOOGLE_SERVICE_INFO_PLIST=./ios.plist',
};

describe.each([
  { title: 'without settings', files: {}, hasPush: false, buildNumber: 1 },
  { title: 'with Firebase files and a build number in .env', files: firebaseFiles, hasPush: true, buildNumber: 42 },
])('native projects generated $title', ({ files, hasPush, buildNumber }) => {
  let folder: string;
  let libraries: Record<'android' | 'ios', Awaited<ReturnType<typeof linked>>>;
  const infoPlist = () => read(folder, 'ios/Kestrel/Info.plist');
  const plistText = (key: string) => new RegExp(`<key>${key}</key>\\s*<string>(.*)</string>`).exec(infoPlist())?.[1];

  beforeAll(async () => {
    folder = projectWith(files);
    await run(folder, 'cli', 'prebuild', '--no-install', '--template', join(root, 'node_modules/expo/template.tgz'));
    libraries = { android: await linked(folder, 'android'), ios: await linked(folder, 'ios') };
  });

  test('Android declares every permission that the code requests', () => {
    const names = [
      ...Object.keys(libraries.android),
      ...Object.keys(JSON.parse(read(root, 'package.json')).dependencies).filter((name) => name.startsWith('expo-')),
    ];
    const manifests = [
      join(folder, 'android/app/src/main/AndroidManifest.xml'),
      ...names.map((name) => join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml')),
    ];
    const declared = declaredPermissions(manifests.filter(existsSync).map((path) => read(path)));
    const asked = [...askedDirectly, ...askedByLibraries.flatMap(({ android }) => android)];
    expect(asked).toEqual(expect.arrayContaining(['WRITE_EXTERNAL_STORAGE', 'CAMERA']));
    expect(asked.filter((name) => !declared.includes(name))).toEqual([]);
  });

  test('iOS has our own usage description, in both languages, for every permission that the code requests', () => {
    const inBangla = read(folder, 'ios/Kestrel/Supporting/bn.lproj/InfoPlist.strings');
    const keys = askedByLibraries.flatMap(({ ios }) => ios);
    expect(keys).toContain('NSCameraUsageDescription');
    expect(keys.filter((key) => !plistText(key)?.startsWith('Kestrel ') || !inBangla.includes(key))).toEqual([]);
  });

  test('iOS has the scene life cycle, without which a build with Xcode 27 stops at launch', () => {
    expect(plistText('UISceneDelegateClassName')).toBeTruthy();
  });

  test(`Firebase is ${hasPush ? 'set up and linked' : 'left out'} on both phones`, () => {
    const parts = {
      gradlePlugin: read(folder, 'android/app/build.gradle').includes('com.google.gms.google-services'),
      iosStartUp: read(folder, 'ios/Kestrel/AppDelegate.swift').includes('FirebaseApp.configure()'),
      iosFrameworks: read(folder, 'ios/Podfile.properties.json').includes('"static"'),
      iosBackgroundMode: infoPlist().includes('remote-notification'),
      androidLinks: '@react-native-firebase/messaging' in libraries.android,
      iosLinks: '@react-native-firebase/messaging' in libraries.ios,
    };
    expect(Object.entries(parts).filter(([, isThere]) => isThere !== hasPush)).toEqual([]);
  });

  test('both projects have the build number', () => {
    expect(read(folder, 'android/app/build.gradle')).toContain(`versionCode ${buildNumber}\n`);
    expect(plistText('CFBundleVersion')).toBe(`${buildNumber}`);
  });
});

test("Gradle's and Xcode's release bundle stops with one message that names the missing URLs", async () => {
  const folder = projectWith({ '.env': 'EXPO_PUBLIC_API_URL=https://api.example.test' });
  const options = '--platform android --dev false --entry-file index.ts --bundle-output app.bundle'.split(' ');
  const failure = await run(folder, 'cli', 'export:embed', ...options).catch((error) => error);
  expect(failure.code).toBe(1);
  expect(failure.stderr).toMatch(/^error: .*: EXPO_PUBLIC_POLICY_API_URL, EXPO_PUBLIC_PING_URL, .*\n$/);
});
