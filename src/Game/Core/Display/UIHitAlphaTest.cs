namespace Game;

/// <summary>Takes touches only where its picture, or one below it, is opaque. Only the plain camp has it.</summary>
public sealed class UIHitAlphaTest : Component
{
    public float threshold = 0.5f;

    /// <summary>What is tested. Texts never count.</summary>
    public List<Picture> childs = [];

    protected override void OnStarted()
    {
        childs = Object.AllBelow<Picture>();
        if (Get<TapArea>() is { } area) area.Hit = HitCheck;
    }

    bool HitCheck(Vector2 place)
    {
        foreach (var picture in childs)
            if (picture.IsAlive() && picture.Shown && picture.AlphaAt(PlaceIn(picture)) >= threshold) return true;
        return false;

        Vector2 PlaceIn(Picture picture) => Vector3.Transform(new(place, 0), Object.ToScene * picture.Object.FromScene).Flat();
    }
}
