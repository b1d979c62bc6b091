import { publishBuildKeys } from '../config/buildKeys';

publishBuildKeys();
