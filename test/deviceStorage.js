const storage = require('@react-native-async-storage/async-storage/jest/async-storage-mock');

/** The sign-in library reads the storage from the module's default export, which the package's own mock lacks. */
module.exports = Object.assign(storage, { default: storage });
