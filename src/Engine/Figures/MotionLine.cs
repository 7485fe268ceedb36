using System.Numerics;

namespace Engine;

/// What a motion does to one thing. It remembers how that was before.
abstract class MotionLine
{
    public abstract void Start();
    public abstract void Show(float time);
    public abstract void Undo();
}

/// The target may move by itself meanwhile.
sealed class MovedLine : MotionLine
{
    public SceneObject Target = null!;
    public Course X, Y;
    Vector3 moved;

    public override void Start() => moved = default;
    public override void Show(float time) => MoveBy(new(X.At(time), Y.At(time), 0));
    public override void Undo() => MoveBy(default);

    void MoveBy(Vector3 way)
    {
        Target.Place += way - moved;
        moved = way;
    }
}

sealed class ScaledLine : MotionLine
{
    public SceneObject Target = null!;
    public Course Scale;
    Vector3 before;

    public override void Start() => before = Target.Scale;
    public override void Show(float time) => Target.Scale = before * Scale.At(time);
    public override void Undo() => Target.Scale = before;
}

sealed class TurnedLine : MotionLine
{
    public SceneObject Target = null!;
    public Course Turn;
    float turned;

    public override void Start() => turned = 0;
    public override void Show(float time) => TurnBy(Turn.At(time));
    public override void Undo() => TurnBy(0);

    void TurnBy(float degrees)
    {
        Target.Turn += new Vector3(0, 0, degrees - turned);
        turned = degrees;
    }
}

sealed class FadedLine : MotionLine
{
    public Drawable Target = null!;
    public Course Alpha;
    float before;

    public override void Start() => before = Target.Alpha;
    public override void Show(float time) => Target.Alpha = before * Alpha.At(time);
    public override void Undo() => Target.Alpha = before;
}

sealed class TintedLine : MotionLine
{
    public Drawable Target = null!;
    public Colour From, To;
    public Course Share;
    Colour before;

    public override void Start() => before = Target.Colour;
    public override void Show(float time) => Target.Colour = Colour.Mix(From, To, Share.At(time));
    public override void Undo() => Target.Colour = before;
}

sealed class FramedLine : MotionLine
{
    public Picture Target = null!;
    public float ASecond;
    public string[] Sprites = [];
    string before = "";

    public override void Start() => before = Target.Sprite;
    public override void Show(float time) => Target.Sprite = Sprites[Math.Min((int)(time * ASecond + 0.001f), Sprites.Length - 1)];
    public override void Undo() => Target.Sprite = before;
}
