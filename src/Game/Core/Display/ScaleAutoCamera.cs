namespace Game;

/// <summary>Makes a picture as large as what the camera sees, as often as it is switched on.</summary>
public sealed class ScaleAutoCamera : Component
{
    const float PixelsAUnit = 100;

    /// <summary>Hides the rounding at the edges.</summary>
    const float Margin = 0.01f;

    public TypeSetSpriteSize type = TypeSetSpriteSize.LimitSize;

    /// <summary>None: that of the world.</summary>
    public Camera? cam;

    protected override void OnShown() => SetSize(Get<Picture>()!, type, Margin, cam);

    public static void SetSize(Picture sprite, TypeSetSpriteSize sizeType, float deltaEdg, Camera? cam = null)
    {
        if ((cam ?? Scenes.Find<Camera>()) is not { } camera) return;
        var fit = 2 * camera.HalfView * PixelsAUnit / new Vector2(sprite.Width, sprite.Height) + new Vector2(deltaEdg);
        sprite.Object.Scale = sizeType switch
        {
            TypeSetSpriteSize.Height => new(fit.Y, fit.Y, sprite.Object.Scale.Z),
            TypeSetSpriteSize.Width => new(fit.X, fit.X, sprite.Object.Scale.Z),
            TypeSetSpriteSize.FullSize => new(fit, sprite.Object.Scale.Z),
            _ => new(new Vector2(Math.Max(fit.X, fit.Y)), sprite.Object.Scale.Z),
        };
    }
}

/// <summary>What has to fit. `LimitSize` covers the view, and keeps its shape.</summary>
public enum TypeSetSpriteSize { Height, Width, LimitSize, FullSize }
