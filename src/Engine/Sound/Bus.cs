/*
 * Chooses a voice's fader; only `Music` also gives way to hushing sounds.
 */
namespace Engine;

public enum Bus { Effects, Music }
