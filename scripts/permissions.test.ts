import { execFileSync } from 'node:child_process';

test('an iPhone’s app says why for all that its libraries could ask for, and asks for nothing else', () => {
  const project = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
  });
  const named = Object.keys(JSON.parse(project).ios.infoPlist).filter(key =>
    key.endsWith('UsageDescription'),
  );
  expect(named.sort()).toEqual([
    'NSCameraUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    // The library for locations could ask for it.
    'NSMotionUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
});
