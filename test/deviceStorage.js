const storage = require('@react-native-async-storage/async-storage/jest/async-storage-mock');

/** The sign-in library asks for it by its export's name. */
module.exports = Object.assign(storage, { default: storage });
