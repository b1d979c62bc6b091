/** Pictures that were sent ahead of the request they belong to. */
export const createHelp = () => ({ uploads: [] as { token: string; file_name: string }[] });
