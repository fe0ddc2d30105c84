// Only phones load the gesture system at start; see `GestureRoot`.
export {};
