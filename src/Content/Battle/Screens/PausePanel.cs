using static Content.Kit;

namespace Content;

/// <summary>The window of a paused battle: settings, and the way out.</summary>
static class PausePanel
{
    const float Width = 560, Height = 386;

    public static SceneObject Build(ControlUIModeBase screen)
    {
        var volumes = new VolumeSettings();
        var sliders = Column(Far, Volume(out volumes.soundBGM, "music_on"), Volume(out volumes.soundSE, "sound_on")).With(volumes);
        volumes.soundBGM.Changed.Add(volumes.SetMusic);
        volumes.soundSE.Changed.Add(volumes.SetEffects);
        return Dialog(out screen.dialogSetting, Ribbon("pause"), Width, Height,
            sliders.At(0, 70),
            Row(Apart, Button("leave", screen.AskToLeave, Tone.Red, 200), Button("go_on", screen.BackWindow, Tone.Green, 240)).At(0, -58),
            Beside(Near,
                Button("settings", static () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting), width: 208),
                AutoButtons.Build(out screen.autoSetting)).At(0, -132));
    }

    static SceneObject Volume(out Slider slider, string icon) => Row(Apart, Image(icon, 48), Slider(out slider, 360));
}
