using System.Numerics;

namespace Engine;

/// <summary>A leap that eyes couldn't follow is drawn as a short slide. Places, marks and pinned objects stay exact.</summary>
public sealed partial class Figure
{
    const float SlideTime = 0.12f;

    /// <summary>Where it stood, until it is drawn anew; then how far behind its place it is, in the scene.</summary>
    Vector2? left;
    Vector2 behind;
    float sliding;

    Vector2 StillBehind => behind * (sliding * sliding / (SlideTime * SlideTime));

    /// <summary>Its feet were there a moment ago.</summary>
    public void SlideFrom(Vector3 place)
    {
        if (Clock.Frame - shownAt > Forgotten) return;
        left ??= place.Flat() + StillBehind;
        sliding = SlideTime;
        // Between two steps its object would leap at once, and its bones glide back.
        Forget();
    }

    void MoveSlide(float time) => sliding = Math.Max(0, sliding - time);

    Matrix3x2 Slid(in Matrix3x2 body)
    {
        if (left is { } from) (behind, left) = (from - ToScene(body.Translation).Flat(), null);
        if (sliding <= 0) return body;
        var way = Vector3.TransformNormal(new(StillBehind * PixelsPerUnit, 0), Object.FromScene).Flat();
        return body * Matrix3x2.CreateTranslation(way);
    }
}
