namespace Game;

/// <summary>The short flash of whoever is hit.</summary>
public partial class BaseCharacterController
{
    const float FlashTime = 0.15f;

    /// <summary>Flashes by light and shadow instead of one flat colour.</summary>
    public bool isTintBlack;
    public Colour getHurtColor = Colour.White;
    public Colour defaultColor = Colour.White;
    /// <summary>Of the images that a quickened fighter leaves behind.</summary>
    public Colour ghostSpeedColor = Colour.White;

    Routine? flash;

    public virtual void GetHurtColor()
    {
        if (skeletonAnimation != null) Restart(ref flash, Flash(skeletonAnimation));
    }

    IEnumerator<Wait> Flash(Figure figure)
    {
        if (isTintBlack)
        {
            figure.Tint = getHurtColor;
            figure.Dark = getHurtColor;
            yield return Wait.Seconds(FlashTime);
        }
        else
        {
            figure.Fill = getHurtColor;
            // Whole for one frame; then the pose of the hit shows through.
            for (var left = FlashTime; left > 0; left -= Clock.Delta)
            {
                figure.FillShare = left * left / (FlashTime * FlashTime);
                yield return Wait.Frame;
            }
        }
        ClearColorObject();
    }

    public void ClearColorObject()
    {
        if (skeletonAnimation is { } figure) (figure.Tint, figure.Dark, figure.FillShare) = (defaultColor, Colour.Black, 0);
    }

    /// <summary>Plays the overlay of a hit.</summary>
    public virtual void SetAnimatorGetHurt()
    {
        if (animGetHurt == null) return;
        animGetHurt.Object.On = true;
        animGetHurt.Play("Hurt");
    }
}
