using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>How it looks.</summary>
public sealed partial class Figure
{
    /// <summary>Colours all of it.</summary>
    public Colour Tint = Colour.White;

    /// <summary>Colours its shadows: black becomes this.</summary>
    public Colour Dark = Colour.Black;

    /// <summary>Afterimages.</summary>
    public Ghost Ghost = new();

    /// <summary>Switched off, it stands still in view, as the frozen do. To hide it, its object goes off.</summary>
    internal override bool Visible => true;

    protected internal override void Draw(Painter painter)
    {
        if (Rig is not { } rig) return;
        if (parts.Length != rig.Slots.Length) SlotsToSetup();
        PlaceBones();
        var alpha = painter.Alpha * shown[PoseValues.At(0, BoneValue.Alpha)];
        foreach (var image in Ghost.Images)
            DrawWhole(painter, image.Bones, Since(image.At), Colour.White, alpha * image.Strength, Ghost.Filter);
        var tint = Colour * Tint;
        DrawWhole(painter, bones, Matrix3x2.Identity, tint with { A = 1 }, alpha * tint.A, Ink.Filter(Dark, Fill, FillShare * Fill.A));
    }

    /// <summary>Its parts don't show through each other while it fades.</summary>
    void DrawWhole(Painter painter, Matrix3x2[] bones, Matrix3x2 from, Colour tint, float alpha, SKColorFilter? filter)
    {
        var (low, high) = Around((bones[0] * from).Translation);
        if (alpha < 1) painter.BeginLayer(low, high, alpha);
        painter.Alpha = 1;
        painter.Filter = filter;
        DrawParts(painter, bones, from, tint);
        if (alpha < 1) painter.EndLayer();
    }

    void DrawParts(Painter painter, Matrix3x2[] bones, Matrix3x2 from, Colour tint)
    {
        var slots = rig!.Slots;
        for (var i = 0; i < slots.Length; i++)
        {
            var bone = slots[i].Bone + 1;
            var alpha = shown[PoseValues.At(bone, BoneValue.Alpha)];
            if (alpha > 0) painter.Sprite(parts[i], bones[bone] * from, tint.Fade(alpha));
        }
    }

    /// <summary>Leads from where the object was to where it is now.</summary>
    Matrix3x2 Since(in Matrix4x4 then)
    {
        var m = then * Object.FromScene;
        return new(m.M11, m.M12, m.M21, m.M22, m.M41 * PixelsPerUnit, m.M42 * PixelsPerUnit);
    }

    float PixelsPerUnit => 1 / View.ArtUnit(Object.InInterface);

    /// <summary>Room for the drawn figure whichever way its limbs point, wherever the clip has carried it.</summary>
    protected internal override (Vector2 Low, Vector2 High)? Reach
    {
        get
        {
            if (Rig == null) return (default, default);
            EnsurePose();
            return Around(PoseValues.Matrix(pose, 0, default).Translation);
        }
    }

    (Vector2 Low, Vector2 High) Around(Vector2 feet)
    {
        var far = new Vector2(Rig!.Reach * pose[PoseValues.At(0, BoneValue.Size)]);
        return (feet - far, feet + far);
    }
}
