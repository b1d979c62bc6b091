import { publishBuildKeys } from '../config/buildKeys';

publishBuildKeys();

// Tests don't render into a browser's page, so nothing can have the focus.
jest.mock('../src/platform/focus', () => ({ moveFocusTo: () => undefined }));
