namespace Game;

/// <summary>The short flash of whoever is hit.</summary>
public partial class BaseCharacterController
{
    const float FlashTime = 0.15f;

    /// <summary>Flashes by light and shadow instead of one flat colour.</summary>
    public bool isTintBlack;
    public Colour getHurtColor = Colour.White;
    public Colour defaultColor = Colour.White;
    /// <summary>What the darkest parts of its figure are drawn in.</summary>
    public Colour lineColor = Colour.Black;
    /// <summary>Of the images that a quickened fighter leaves behind.</summary>
    public Colour ghostSpeedColor = Colour.White;

    /// <summary>How it looks while nothing flashes.</summary>
    protected virtual Colour RestColor => defaultColor;

    Routine? shade;

    /// <summary>More than three flashes a second can harm people.</summary>
    const float FlashPause = 0.4f;
    double flashed = double.NegativeInfinity;

    /// <summary>Flashes, except in test mode.</summary>
    public virtual void GetHurtColor()
    {
        if (skeletonAnimation is not { } figure || Hub is { isTest: true } || Clock.Real < flashed + FlashPause) return;
        flashed = Clock.Real;
        if (isTintBlack) Restart(ref shade, Shade(figure));
        else figure.Flash(InSide(getHurtColor), FlashTime);
    }

    IEnumerator<Wait> Shade(Figure figure)
    {
        figure.Tint = figure.Dark = getHurtColor;
        yield return Wait.Seconds(FlashTime);
        ClearColorObject();
    }

    public void ClearColorObject()
    {
        if (skeletonAnimation is { } figure) (figure.Tint, figure.Dark, figure.FillShare) = (RestColor, lineColor, 0);
    }

    /// <summary>Plays the overlay of a hit.</summary>
    public virtual void SetAnimatorGetHurt() => animGetHurt.Flash();
}
