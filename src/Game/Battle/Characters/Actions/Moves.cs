namespace Game;

/// <summary>Going left (-1), right (1) or nowhere (0).</summary>
public class NormalMove(InputHandler input) : PlayerAction(input)
{
    protected float speed;

    public void Execute(float speed)
    {
        this.speed = speed;
        Execute();
    }

    /// <summary>A hero who may not move now stands still.</summary>
    public override void Execute()
    {
        var way = speed > 0 ? InputHandler.MoveRight : InputHandler.MoveLeft;
        if (speed != 0 && !IsAllowed) speed = 0;
        MovePlayer(speed);
        if (speed != 0) TellLesson(way);
    }

    protected virtual void MovePlayer(float x) => control.MoveHorizontal(x);
}

/// <summary>Steering a skill that goes on for a while: twice as fast, and without a change of clip.</summary>
public class SkillMove(InputHandler input) : NormalMove(input)
{
    const float Pace = 2;

    public override void Execute()
    {
        if (speed != 0) control.FlipPlayer(speed < 0);
        speed = MathF.Sign(speed) * Pace;
        base.Execute();
    }

    protected override void MovePlayer(float x) => control.GoAhead(x * control.stat.moveSpeed.GetFinal() * Clock.Delta);
}
