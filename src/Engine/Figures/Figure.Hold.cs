namespace Engine;

/// <summary>Standing still for a moment in view, as in a hit. The clips go on meanwhile, and the figure catches up with them.</summary>
public sealed partial class Figure
{
    /// <summary>Half a frame of slack, so that times of whole frames aren't rounded up.</summary>
    const float HoldSlack = 0.5f / 60;

    float holdAge, holdFrom, holdUntil;

    bool Held => holdUntil > 0 && holdAge > holdFrom && Clock.Frame - shownAt <= Forgotten;

    /// <param name="after">Seconds until it stands still.</param>
    public void Hold(float after, float lasts) => (holdAge, holdFrom, holdUntil) = (0, after + HoldSlack, after + lasts + HoldSlack);

    void MoveHold(float time)
    {
        if (holdUntil <= 0) return;
        holdAge += time;
        if (holdAge < holdUntil) return;
        BeginBlend();
        holdUntil = 0;
    }
}
