using static Content.Kit;

namespace Content;

/// <summary>Sound, picture, reminders, and the ways to language, record and credits.</summary>
static class SettingsWindow
{
    const float Width = 860, Height = 510, Column = 394, Line = 60, Top = 162;

    [Template("UI/Setting")]
    static SceneObject Setting()
    {
        var settings = new ControlUISetting { btnQuality = new ButtonQuality() };
        var (music, effects) = (Slider(out settings.soundBGM, 200), Slider(out settings.soundSE, 200));
        settings.soundBGM.Changed.Add(settings.SetSoundBGMUI);
        settings.soundSE.Changed.Add(settings.SetSoundSEUI);
        var pace = Button(Text(out settings.btnQuality.txtQuality, "", TextStyle.Button.Sized(21), width: 170, height: 28), settings.btnQuality.ButtonClick, width: 196, height: 48).With(settings.btnQuality);
        SceneObject[] left = [Row("music", music), Row("sound_effects", effects), Row("pace", pace), Row("full_screen", Switch(out settings.btnFullScreen, settings.SetFullScreen))];
        SceneObject[] right =
        [
            Row("auto_button", Switch(out settings.btnAutoMode, settings.SetAutoMode)), Row("remind_stamina", Switch(out settings.btnNotiFullStamina, settings.SetNotiFullStamina)),
            Row("remind_offer", Switch(out settings.btnNotiHaveLimitedOffer, settings.SetNotiHaveLimitedOffer)),
            Row("remind_offer_ends", Switch(out settings.btnNotiBeforeEndLimitedOffer, settings.SetNotiBeforeEndLimitedOffer)),
        ];
        for (var i = 0; i < left.Length; i++)
        {
            left[i].At(-Column / 2 - 4, Top - i * Line);
            right[i].At(Column / 2 + 4, Top - i * Line);
        }
        return Window(settings, "settings", Width, Height, [.. left, .. right,
            Text("no_reminders_here", TextStyle.Small, width: Column - 20, height: 24).At(Column / 2 + 4, -62),
            Kit.Row(Apart, Button("language", settings.OpenLanguage, width: 180), Button("record", settings.OpenPersonalRecord, width: 180),
                Button("credits", settings.OpenCredit, width: 180), Button("quit", settings.OnClickQuitButton, Tone.Red, 180)).At(0, -178)]);
    }

    static SceneObject Row(string key, SceneObject control)
    {
        var half = control.Get<Widget>()!.Width / 2;
        return Card(Column, Line - 4, Text(key, TextStyle.Body, Left, Column - 2 * half - 40, 40).At(16 - Column / 2, 0), control.At(Column / 2 - half - 14, 0));
    }

    static SceneObject Switch(out Toggle toggle, Action changed)
    {
        var piece = Toggle(out toggle);
        toggle.Changed.Add(changed);
        return piece;
    }

    [Template("UI/Credit")]
    static SceneObject Credit()
    {
        const float width = 720, height = 540;
        var text = Text(out var label, "credits_text", TextStyle.Body.Sized(19), width: width - 80);
        label.Pivot = label.Align = new(0.5f, 1);
        return Window(new ControlUICredit(), "credits", width, height, Scroll(out _, width - 48, height - 84, sideways: false, text).At(0, -16));
    }
}
