/*
 * Applies one course of a motion state to one target and can take the effect back. Start must come
 * before Show and Undo, since it records or resets what they build on. Moves and turns add only
 * the difference to their last step, so other changes to the target survive; the value lines
 * overwrite their property on each Show and restore the value saved at Start.
 */
using System.Numerics;

namespace Engine;

/// <summary>What a motion does to one thing. It remembers how that was before.</summary>
abstract class MotionLine
{
    public abstract void Start();
    public abstract void Show(float time);
    public abstract void Undo();
}

/// <summary>The target may move by itself meanwhile.</summary>
sealed class MovedLine : MotionLine
{
    public SceneObject Target = null!;
    public Course X, Y;
    Vector3 moved;

    public override void Start() => moved = default;
    public override void Show(float time) => MoveBy(new(X.At(time), Y.At(time), 0));
    public override void Undo() => MoveBy(default);

    /// <summary>
    /// Takes the way from the start, not a step: after 10, a call with 14 adds 4. Undo asks for
    /// zero and so removes just what this line has added.
    /// </summary>
    void MoveBy(Vector3 way)
    {
        Target.Place += way - moved;
        moved = way;
    }
}

/// <summary>Sets a value, and in the end puts back what was there.</summary>
abstract class ValueLine<T> : MotionLine
{
    /// <summary>
    /// Read once at Start. Whatever else sets the property while the state runs is lost at the next
    /// Show or at Undo.
    /// </summary>
    protected T Before { get; private set; } = default!;
    protected abstract T Value { get; set; }
    protected abstract T At(float time);

    public override void Start() => Before = Value;
    public override void Show(float time) => Value = At(time);
    public override void Undo() => Value = Before;
}

sealed class ScaledLine : ValueLine<Vector3>
{
    public SceneObject Target = null!;
    public Course Scale;

    protected override Vector3 Value { get => Target.Scale; set => Target.Scale = value; }
    /// <summary>
    /// Scales the saved value, not the current one, so frames don't compound: 2 with a course at
    /// 1.5 stays 3 however often it is shown.
    /// </summary>
    protected override Vector3 At(float time) => Before * Scale.At(time);
}

sealed class TurnedLine : MotionLine
{
    public SceneObject Target = null!;
    public Course Turn;
    float turned;

    public override void Start() => turned = 0;
    public override void Show(float time) => TurnBy(Turn.At(time));
    public override void Undo() => TurnBy(0);

    /// <summary>
    /// Adds the difference only, about the z axis, so turns from elsewhere are kept.
    /// </summary>
    void TurnBy(float degrees)
    {
        Target.Turn += new Vector3(0, 0, degrees - turned);
        turned = degrees;
    }
}

sealed class FadedLine : ValueLine<float>
{
    public Drawable Target = null!;
    public Course Alpha;

    protected override float Value { get => Target.Alpha; set => Target.Alpha = value; }
    protected override float At(float time) => Before * Alpha.At(time);
}

sealed class FilledLine : ValueLine<float>
{
    public Picture Target = null!;
    public Course Share;

    protected override float Value { get => Target.Share; set => Target.Share = value; }
    protected override float At(float time) => Share.At(time);
}

sealed class TintedLine : ValueLine<Colour>
{
    public Drawable Target = null!;
    public Colour From, To;
    public Course Share;

    protected override Colour Value { get => Target.Colour; set => Target.Colour = value; }
    /// <summary>
    /// The target's own colour plays no part in the mix; it only comes back at Undo.
    /// </summary>
    protected override Colour At(float time) => Colour.Mix(From, To, Share.At(time));
}

sealed class FramedLine : ValueLine<string>
{
    public Picture Target = null!;
    public float ASecond;
    public string[] Sprites = [];

    protected override string Value { get => Target.Sprite; set => Target.Sprite = value; }
    /// <summary>
    /// The small addition keeps a product that rounds to just under a whole number from showing the
    /// previous sprite. At 10 a second, 0.25 seconds gives index 2; with four sprites, 0.9 seconds
    /// is capped at index 3.
    /// </summary>
    protected override string At(float time) => Sprites[Math.Min((int)(time * ASecond + 0.001f), Sprites.Length - 1)];
}
