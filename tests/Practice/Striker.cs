/// <summary>A practised hand that only strikes: he goes to the nearest monster, turns to it, and presses each skill as soon as it is ready.</summary>
public class Striker(ManagerModeBase battle)
{
    protected const float Near = 1.5f;
    const int Skills = 4;
    const float Swings = 2.4f;

    /// <summary>Most skills take longer than a plain blow.</summary>
    public bool IsInHurry;

    int frame;
    string way = "";

    /// <summary>In frames.</summary>
    protected virtual int LooksUpEvery => 10;

    protected PlayerController Hero => battle.mController!;

    protected IEnumerable<EnemyController> Monsters =>
        battle.listEnemies.OfType<EnemyController>().Where(monster => monster is { isDead: false, OnlyPasses: false });

    protected EnemyController? Nearest => Monsters.MinBy(monster => MathF.Abs(monster.positionX - Hero.positionX));

    public virtual void Play()
    {
        if (frame++ % LooksUpEvery == 0) Act();
    }

    protected virtual void Act() => Fight(Nearest?.positionX);

    /// <summary>Without a goal he goes on.</summary>
    protected void Fight(float? goal)
    {
        var distance = (goal ?? float.PositiveInfinity) - Hero.positionX;
        Steer(MathF.Abs(distance) > Near || distance > 0 == Hero.flipChar ? distance : 0);
        if (MathF.Abs(distance) > Swings)
        {
            Controls.Release(InputHandler.AttackActionName);
            return;
        }
        Controls.Hold(InputHandler.AttackActionName);
        if (IsInHurry) return;
        // One at a time: the others would follow by themselves.
        var skill = 0;
        while (skill < Skills && !Hero.skillController.CanBegin(skill)) skill++;
        if (skill < Skills) Controls.Tap($"Skill{skill + 1}");
    }

    protected virtual void Steer(float side)
    {
        var next = side == 0 ? "" : side > 0 ? "Horizontal+" : "Horizontal-";
        if (next == way) return;
        if (way != "") Controls.Release(way);
        if (next != "") Controls.Hold(next);
        way = next;
    }
}
