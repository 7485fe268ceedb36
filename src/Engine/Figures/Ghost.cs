/*
 * Keeps a short trail of copied poses, each with the place where the figure stood. Move ages the
 * images, retires those whose time is up to a spare stack, and while On adds a new one whenever
 * the pause has run out.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Fading images that a fast figure leaves behind.</summary>
public sealed class Ghost
{
    const float Every = 0.07f, Life = 0.25f, Strongest = 0.6f;

    public bool On;
    public Colour Colour = Engine.Colour.White;

    readonly List<Image> images = [];
    readonly Stack<Image> spare = new();
    float next;

    internal void Move(float time, SceneObject at, Matrix3x2[] bones)
    {
        // Backwards, so that removing an image doesn't skip the next.
        for (var i = images.Count - 1; i >= 0; i--)
            if ((images[i].Left -= time) <= 0)
            {
                spare.Push(images[i]);
                images.RemoveAt(i);
            }
        // Runs down even while off, so a ghost switched on after a long pause leaves an image at
        // once.
        next -= time;
        if (!On || next > 0 || bones.Length == 0) return;
        next = Every;
        // A spare made for another number of bones is dropped, as its array wouldn't fit this
        // pose.
        var image = spare.TryPop(out var old) && old.Bones.Length == bones.Length ? old : new(new Matrix3x2[bones.Length]);
        bones.CopyTo(image.Bones, 0);
        image.At = at.ToScene;
        image.Left = Life;
        images.Add(image);
    }

    internal void Clear() => images.Clear();

    internal SKColorFilter? Filter => Ink.Filter(Colour, Colour, 1);

    /// <summary>Oldest first.</summary>
    internal List<Image> Images => images;

    internal sealed class Image(Matrix3x2[] bones)
    {
        public readonly Matrix3x2[] Bones = bones;
        public Matrix4x4 At;
        public float Left;
        /// <summary>
        /// Fades evenly: 0.6 when new, 0.3 with 0.125 seconds left.
        /// </summary>
        public float Strength => Strongest * Left / Life;
    }
}
