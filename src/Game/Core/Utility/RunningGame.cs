/*
 * Passes calls on to the running application, its clock, its scenes and the preferences, and keeps
 * no state itself. Pausing and changing the speed share the one Clock.Scale, so the last call
 * wins. Volumes are saved and read under the same two keys, SoundBgm and SoundSe.
 */
namespace Game;

public static partial class UtilityGame
{
    const string MainMenu = "mainMenu";

    public static void PauseGame() => SetTimeScale(0);
    /// <summary>
    /// Sets 1, not the scale from before the pause: after SetTimeScale(2), pausing and unpausing
    /// leaves 1.
    /// </summary>
    public static void UnPauseGame() => SetTimeScale(1);
    public static void SetTimeScale(float scale) => Clock.Scale = scale;

    /// <summary>Pictures a second at most. The rules step on at their own pace.</summary>
    public static void SetFrameRate(int rate) => Application.Current.Host.FrameRate = rate;

    public static void QuitGame() => Application.Current.Quit();
    public static bool IsLoadedSceneMainMenu() => Scenes.Current == MainMenu;
    public static string GetVersion() => Application.Current.Host.Version;

    /// <summary>Volumes are kept in decibels.</summary>
    public static void SaveSoundBGM(float volume) => Preferences.Set(SoundBgm, volume);
    public static void SaveSoundSE(float volume) => Preferences.Set(SoundSe, volume);
    public static float GetSoundBGM(float fallback) => Preferences.Real(SoundBgm, fallback);
    public static float GetSoundSE(float fallback) => Preferences.Real(SoundSe, fallback);
}
