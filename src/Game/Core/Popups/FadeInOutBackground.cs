namespace Game;

/// Darkens what lies behind a window, and clears it again.
public sealed class FadeInOutBackground : Component
{
    public Colour transparentColor = Colour.Black.Fade(0), bgColor = Colour.Black;

    Routine? fade;

    public void EnableBg()
    {
        if (Shown) Restart(ref fade, Fade(transparentColor, bgColor, share: 0.08f, near: 0.1f, stays: true));
    }

    public void DisableBg()
    {
        if (Shown) Restart(ref fade, Fade(bgColor, transparentColor, share: 0.3f, near: 0.03f, stays: false));
    }

    /// Goes a share of the way that is left, each frame, until it is near.
    IEnumerator<Wait> Fade(Colour from, Colour to, float share, float near, bool stays)
    {
        var layer = Get<Picture>()!;
        layer.Colour = from;
        while (Math.Abs(layer.Colour.A - to.A) > near)
        {
            yield return Wait.Frame;
            layer.Colour = Colour.Mix(layer.Colour, to, share);
        }
        Object.On = stays;
    }
}
