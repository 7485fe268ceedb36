/*
 * Joins the bones of a body kind with the points drawn in one figure. The constructor finds the
 * body, adds the figure's own bones, reads circles named "pivot:bone" and "tip:bone", checks the
 * groups against both, and then adds the bones one by one. Add relies on the earlier bones being
 * in the list already, both for the parent's index and for the direction that a bend is measured
 * from.
 */
namespace Bake;

/// <param name="Parent">Index of the bone it hangs on, or -1.</param>
/// <param name="Drawn">The drawn bend against the bone before it, for bones that point somewhere.</param>
sealed record Bone(string Name, int Parent, SKPoint Pivot, SKPoint? Tip, float Drawn);

/// <summary>The bones of one figure, parents first.</summary>
sealed class Skeleton
{
    readonly Dictionary<string, SKPoint> pivots = [], tips = [];

    public Body Body { get; }
    public List<Bone> Bones { get; } = [];

    public Skeleton(Source source, Bodies bodies)
    {
        var kind = source.Root.Attribute("data-body")!;
        Body = bodies.Find(kind.Value) ?? throw source.Fault(kind, $"there is no body kind \"{kind.Value}\"");
        if (source.Root.Attribute("data-bones") is { } own)
            Body = Body.With(own.Value) ?? throw source.Fault(own, "bones are written as \"a > b => c\", from a bone of the body outwards");
        ReadPoints(source);
        foreach (var group in source.Groups)
        {
            var name = group.Attribute("id")?.Value ?? throw source.Fault(group, "a part has no id");
            if (!Body.Bones.Exists(b => b.Name == name)) throw source.Fault(group, $"a {Body.Name} has no bone \"{name}\"");
            if (!pivots.ContainsKey(name)) throw source.Fault(group, $"\"{name}\" has no pivot");
        }
        // Bones without a pivot are left out. The body lists parents first, and this keeps that
        // order.
        foreach (var bone in Body.Bones.Where(b => pivots.ContainsKey(b.Name))) Add(bone);
    }

    /// <summary>
    /// Throws for a bone without a pivot; the constructor has made sure that groups have one.
    /// </summary>
    public SKPoint Pivot(string bone) => pivots[bone];

    void ReadPoints(Source source)
    {
        foreach (var circle in source.Root.Descendants(Source.Svg + "circle"))
        {
            if (circle.Attribute("id")?.Value.Split(':') is not [var kind, var bone]) continue;
            var at = new SKPoint(source.Numbers(circle, "cx", 1)?[0] ?? 0, source.Numbers(circle, "cy", 1)?[0] ?? 0);
            if (kind == "pivot") pivots[bone] = at;
            else if (kind == "tip") tips[bone] = at;
            else throw source.Fault(circle, $"\"{kind}\" is neither pivot nor tip");
        }
    }

    void Add(BodyBone bone)
    {
        // Climbs past bones that this figure leaves out, to the nearest one with a pivot. If there
        // is none, the parent is null, no name matches and the index is -1.
        var parent = bone.Parent;
        while (parent is not null && !pivots.ContainsKey(parent)) parent = Body.Bones.Find(b => b.Name == parent)!.Parent;
        var index = Bones.FindIndex(b => b.Name == parent);
        var pivot = pivots[bone.Name];
        // A drawn tip wins; otherwise the bone points at the pivot of its "=>" bone, if that is
        // drawn, and else nowhere.
        SKPoint? tip = tips.TryGetValue(bone.Name, out var own) ? own
            : bone.Next is not null && pivots.TryGetValue(bone.Next, out var next) ? next : null;
        Bones.Add(new(bone.Name, index, pivot, tip, tip is { } end ? Turn(Direction(pivot, end) - Before(index)) : 0));
    }

    /// <summary>Direction of the nearest bone before that points somewhere; without one, straight down.</summary>
    float Before(int index)
    {
        while (index >= 0 && Bones[index].Tip is null) index = Bones[index].Parent;
        return index < 0 ? 0 : Direction(Bones[index].Pivot, Bones[index].Tip!.Value);
    }

    /// <summary>Degrees from straight down, counter-clockwise.</summary>
    static float Direction(SKPoint from, SKPoint to) => MathF.Atan2(to.X - from.X, to.Y - from.Y) * 180 / MathF.PI;

    /// <summary>
    /// Brings a difference into -180 to 180, the short way round: 170 - (-170) = 340 becomes -20.
    /// </summary>
    static float Turn(float angle) => MathF.IEEERemainder(angle, 360);
}
