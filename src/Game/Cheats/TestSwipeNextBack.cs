namespace Game;

/// <summary>Turns pages by a finger that is drawn aside.</summary>
public sealed class TestSwipeNextBack : Component
{
    /// <summary>A shorter way is a tap.</summary>
    public float maxSizeSwipe = 60;

    public readonly Notice moveBack = new(), moveNext = new();

    Vector2 inputTouchPos;

    TapArea Area => field ??= Get<TapArea>()!;

    protected override void OnCreated()
    {
        Area.Pressed.Add(this, () => OnPress(true));
        Area.Released.Add(this, () => OnPress(false));
    }

    void OnPress(bool pressed)
    {
        if (Area.Finger is not { } finger) return;
        if (pressed) inputTouchPos = finger.Place;
        else if (Math.Abs(finger.Place.X - inputTouchPos.X) > maxSizeSwipe) (finger.Place.X > inputTouchPos.X ? moveBack : moveNext).Send();
    }
}
