/*
 * Shows one message at a time, under a root that is kept when scenes change. The panel is as wide
 * as the measured text, so the label must be filled before the panel is made.
 */
using Content;
using static Content.Kit;

namespace Desktop;

/// <summary>A short message in the lower part of the window, which vanishes by itself.</summary>
static class Toast
{
    const string Name = "Toast";
    const float Short = 2.5f, Long = 5, FadeSeconds = 0.3f, Height = 56, Place = -200;

    public static void Show(string message, bool isLong)
    {
        // An earlier message may still be waiting to fade.
        Scenes.KeptRoot.Child(Name)?.Destroy();
        var text = Text(out var label, "", TextStyle.Notice);
        label.Text = message;
        label.Markup = false;

        var all = new Panel { Width = label.TextSize.X + 2 * Far, Height = Height };
        var toast = Stage.Interface(Name,
            [new SceneObject("Message", Well(all.Width, all.Height), text).At(0, Place).With(all)], DrawLayer.Popups);
        Scenes.Keep(toast);
        // A short message is gone after 2.5 + 0.3 seconds.
        Glide.Fade(all, 0, FadeSeconds).Delay(isLong ? Long : Short).Then(toast.Destroy);
    }
}
