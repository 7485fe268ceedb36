namespace Game;

/// Carries the timers, listeners and components of one stat set: they end with it.
public sealed class StatHolder : Component;
