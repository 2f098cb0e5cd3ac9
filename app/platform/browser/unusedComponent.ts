/** Stands for parts of libraries that no screen uses, so that no browser loads them. */
export default undefined;
