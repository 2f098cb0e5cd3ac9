// A phone needs no preparation.
export {};
