namespace Game;

public static partial class Extensions
{
    /// <summary>Gives a picture its natural size and shrinks it into a box, keeping its shape. With `fill` it also grows.</summary>
    public static void SetNativeSizeSprite(this Picture sprite, float widthMax, float heightMax, bool fill = false)
    {
        sprite.NaturalSize();
        var shape = sprite.Width / sprite.Height;
        if (shape > widthMax / heightMax)
        {
            if (sprite.Width > widthMax || fill) (sprite.Width, sprite.Height) = (widthMax, widthMax / shape);
        }
        else if (sprite.Height > heightMax || fill) (sprite.Width, sprite.Height) = (heightMax * shape, heightMax);
    }
}

public static partial class UtilityGame
{
    const int FreeBound = -1;
    /// <summary>Makes up for rounding errors, so that 99.999 counts as 100 pixels.</summary>
    const float LostInFractions = 0.01f;

    /// <summary>The same in whole pixels and never growing. A bound of -1 leaves that side free.</summary>
    public static void FixSprite(Picture sprite, int widthMax, int heightMax)
    {
        if (sprite.Missing) return;
        sprite.SetNativeSizeSprite(
            widthMax == FreeBound ? float.PositiveInfinity : widthMax,
            heightMax == FreeBound ? float.PositiveInfinity : heightMax);
        sprite.Width = (int)(sprite.Width + LostInFractions);
        sprite.Height = (int)(sprite.Height + LostInFractions);
    }
}
