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

    /// <summary>A line around all of it, which stays whatever colours the figure itself. Clear: none.</summary>
    public Colour Edge = Colour.Clear;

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
        var own = painter.ToScreen;
        foreach (var image in Ghost.Images)
        {
            painter.ToScreen = Matrix3x2.CreateScale(1 / PixelsPerUnit) * View.Flat(image.At) * painter.SceneToScreen;
            DrawWhole(painter, image.Bones, Colour.White, alpha * image.Strength, Ghost.Filter);
        }
        painter.ToScreen = own;
        var tint = Colour * Tint;
        DrawWhole(painter, BonesAt(painter.Share), tint with { A = 1 }, alpha * tint.A, Ink.Filter(Dark, Fill, FillShare * Fill.A), Edge);
    }

    /// <summary>Its parts don't show through each other while it fades.</summary>
    void DrawWhole(Painter painter, Matrix3x2[] bones, Colour tint, float alpha, SKColorFilter? filter, Colour edge = default)
    {
        var isPiece = alpha < 1 || edge.A > 0;
        if (isPiece)
        {
            var (low, high) = BoxOf(bones);
            painter.BeginLayer(low, high, alpha, edge.A > 0 ? Rim.Filter(edge) : null);
        }
        painter.Alpha = 1;
        painter.Filter = filter;
        DrawParts(painter, bones, tint);
        if (isPiece) painter.EndLayer();
    }

    void DrawParts(Painter painter, Matrix3x2[] bones, Colour tint)
    {
        var slots = rig!.Slots;
        for (var i = 0; i < slots.Length; i++)
        {
            var bone = slots[i].Bone + 1;
            var alpha = shown[PoseValues.At(bone, BoneValue.Alpha)];
            if (alpha > 0) painter.Sprite(parts[i], bones[bone], tint.Fade(alpha));
        }
    }

    /// <summary>What is drawn lies in it.</summary>
    (Vector2 Low, Vector2 High) BoxOf(Matrix3x2[] bones)
    {
        var (low, high) = (bones[0].Translation, bones[0].Translation);
        for (var i = 0; i < parts.Length; i++)
        {
            var part = parts[i];
            var (from, to) = View.Around(part.Low, part.Low + part.Size, bones[rig!.Slots[i].Bone + 1]);
            (low, high) = (Vector2.Min(low, from), Vector2.Max(high, to));
        }
        return (low, high);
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
