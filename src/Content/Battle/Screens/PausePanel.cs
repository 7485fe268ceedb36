/*
 * Builds the pause window and wires it to the screen that owns it. The sliders report to a
 * VolumeSettings, the buttons call the screen or open the settings, and the tray for automatic
 * play is hung on the finished dialog. The dialog must come first, since it fills
 * screen.dialogSetting, which the tray needs.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window of a paused battle: settings, and the way out. Below it hang the switches for automatic play.</summary>
static class PausePanel
{
    const float Width = 560, Height = 312, Above = 50;

    public static SceneObject Build(ControlUIModeBase screen)
    {
        var volumes = new VolumeSettings();
        var sliders = Column(Far, Volume(out volumes.soundBGM, "music_on"), Volume(out volumes.soundSE, "sound_on")).With(volumes);
        volumes.soundBGM.Changed.Add(volumes.SetMusic);
        volumes.soundSE.Changed.Add(volumes.SetEffects);
        // The click waits for Settled; on Changed it would sound again and again during a drag.
        volumes.soundSE.Settled.Add(static () => PopupManager.Instance.ClickButtonSound());
        var window = Dialog(out screen.dialogSetting, Ribbon("pause"), Width, Height,
            sliders.At(0, 33),
            Row(Near,
                Button("settings", static () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting), width: 160),
                Button("leave", screen.AskToLeave, Tone.Red, 150),
                Button("go_on", screen.BackWindow, Tone.Green, 180)).At(0, -95));
        var automatic = AutoButtons.Tray(out screen.autoSetting);
        // Half of both heights would make the edges touch; the 14 tucks the tray under the window,
        // and Index 0 puts it behind.
        screen.dialogSetting.anim!.Object.At(0, Above).Add(automatic.At(0, -(Height + AutoButtons.TrayHeight) / 2 + 14));
        automatic.Index = 0;
        return window.KeysOnLeft();
    }

    static SceneObject Volume(out Slider slider, string icon) => Row(Apart, Image(icon, 48), Slider(out slider, 360));
}
