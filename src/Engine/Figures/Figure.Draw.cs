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

    const float EdgeWidth = 4;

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
        var (low, high) = Around(bones[0].Translation);
        if (alpha < 1) painter.BeginLayer(low, high, alpha);
        painter.Alpha = 1;
        if (edge.A > 0) DrawEdge(painter, bones, edge);
        painter.Filter = filter;
        DrawParts(painter, bones, tint);
        if (alpha < 1) painter.EndLayer();
    }

    /// <summary>The same drawing in one colour, looking out behind it on all sides.</summary>
    void DrawEdge(Painter painter, Matrix3x2[] bones, Colour edge)
    {
        var own = painter.ToScreen;
        painter.Filter = Ink.Filter(edge, edge, 1);
        for (var x = -EdgeWidth; x <= EdgeWidth; x += 2 * EdgeWidth)
        for (var y = -EdgeWidth; y <= EdgeWidth; y += 2 * EdgeWidth)
        {
            painter.ToScreen = Matrix3x2.CreateTranslation(x, y) * own;
            DrawParts(painter, bones, Colour.White);
        }
        painter.ToScreen = own;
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
