/*
 * Runs a needle around a rectangle and shows stitches behind it for as long as the object in
 * Finished is on. Whoever creates it must set Finished, Width and Height before the first frame.
 * OnFrame does the work: it prepares the stitches once, moves the needle by the distance sewn, and
 * starts over after a full round. At turns such a distance into a place on the edge, both for the
 * needle and for laying out the stitches.
 */
using static Content.Kit;

namespace Content;

/// <summary>A needle that sews around a finished patch until its reward is taken.</summary>
sealed class Seam : Component
{
    /// <summary>
    /// Speed is in units per second. It is also added to the length as a rest: the count runs 150
    /// further at 150 per second, so the full seam stays for one second.
    /// </summary>
    const float Speed = 150, Stitch = 13, Gap = 8, Thick = 4;

    static readonly Colour Thread = Colour.Of(0xfff6dc);

    public SceneObject Finished = null!;
    public float Width, Height;

    readonly List<SceneObject> stitches = [];
    SceneObject? needle;
    float sewn;

    float Length => 2 * (Width + Height);

    protected override void OnFrame(float dt)
    {
        if (!Finished.On)
        {
            if (needle is { On: true }) Begin(false);
            return;
        }
        // The stitches are made when the patch is first finished, and reused from then on. The
        // needle comes out switched off, so the next line starts the round.
        if (needle == null) Prepare();
        if (!needle!.On) Begin(true);
        // The finished seam stays for a moment, then the needle begins again.
        sewn = sewn < Length + Speed ? sewn + Speed * dt : 0;
        (needle.Place, _) = At(Math.Min(sewn, Length));
        // A stitch appears once the needle has passed it and the gap after it: the first at 21,
        // the second at 42.
        for (var i = 0; i < stitches.Count; i++) stitches[i].On = (i + 1) * (Stitch + Gap) <= sewn;
    }

    /// <summary>
    /// Starts or stops the sewing, from zero in both cases. The needle must exist, so Prepare has
    /// to have run.
    /// </summary>
    void Begin(bool isSewing)
    {
        sewn = 0;
        needle!.On = isSewing;
        foreach (var stitch in stitches) stitch.On = false;
    }

    void Prepare()
    {
        // The way is the middle of a stitch, so the first is at 6.5 and the next at 27.5. The loop
        // stops a stitch short of the end, so the last does not run over the first.
        for (var way = Stitch / 2; way < Length - Stitch; way += Stitch + Gap)
        {
            var (place, isUpright) = At(way);
            var picture = new Picture
            {
                Image = Engine.Image.White, Colour = Thread, Width = isUpright ? Thick : Stitch, Height = isUpright ? Stitch : Thick,
            };
            var stitch = new SceneObject("Stitch").With(picture).At(place.X, place.Y);
            stitches.Add(stitch);
            Object.Add(stitch);
        }
        needle = new SceneObject("Needle", Image("emblem_needle", 44).At(14, 16));
        needle.On = false;
        Object.Add(needle);
    }

    /// <summary>The seam begins at the upper left corner and goes clockwise.</summary>
    (Vector3 Place, bool IsUpright) At(float way)
    {
        // The place is counted from the middle of the rectangle. With 138 by 116, a way of 200 is
        // 62 down the right side: x = 69, y = 58 - 62 = -4, upright.
        var (x, y) = (Width / 2, Height / 2);
        return way < Width ? (new(way - x, y, 0), false)
            : way < Width + Height ? (new(x, y - (way - Width), 0), true)
            : way < 2 * Width + Height ? (new(x - (way - Width - Height), -y, 0), false)
            : (new(-x, way - 2 * Width - Height - y, 0), true);
    }
}
