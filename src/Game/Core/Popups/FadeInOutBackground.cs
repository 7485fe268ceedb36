namespace Game;

/// <summary>Darkens what lies behind a window, and clears it again.</summary>
public sealed class FadeInOutBackground : Component
{
    public Colour transparentColor = Colour.Black.Fade(0), bgColor = Colour.Black;

    Routine? fade;
    Colour target;
    float share, near;

    public void EnableBg() => Begin(transparentColor, bgColor, share: 0.08f, near: 0.1f);

    public void DisableBg() => Begin(bgColor, transparentColor, share: 0.3f, near: 0.03f);

    void Begin(Colour from, Colour to, float share, float near)
    {
        target = to;
        this.share = share;
        this.near = near;
        Get<Picture>()!.Colour = from;
        if (Shown) Restart(ref fade, Fade());
        else Finish();
    }

    IEnumerator<Wait> Fade()
    {
        while (!IsNear)
        {
            yield return Wait.Frame;
            Step();
        }
        End();
    }

    /// <summary>A hidden window ends its fade at once.</summary>
    protected override void OnHidden()
    {
        if (fade != null) Finish();
    }

    void Finish()
    {
        while (!IsNear) Step();
        End();
    }

    bool IsNear => Math.Abs(Get<Picture>()!.Colour.A - target.A) <= near;

    /// <summary>Each frame goes a share of the way that is left.</summary>
    void Step()
    {
        var layer = Get<Picture>()!;
        layer.Colour = Colour.Mix(layer.Colour, target, share);
    }

    void End()
    {
        if (target == transparentColor) Object.On = false;
    }
}
