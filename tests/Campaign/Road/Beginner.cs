/// <summary>
/// A player on his first evening: he goes to the nearest monster and strikes,
/// looks up only now and then, tries a skill here and there, and never jumps.
/// </summary>
sealed class Beginner(ManagerModeBase battle)
{
    const int LooksUpEvery = 24;
    const float Near = 1.8f, Swings = 3.2f;
    /// <summary>How often he remembers his skills when he looks up.</summary>
    const float Remembers = 0.2f;
    const int Skills = 3;

    int frame;
    string way = "";

    public void Play()
    {
        if (frame++ % LooksUpEvery != 0) return;
        var hero = battle.mController!;
        var nearest = battle.listEnemies.Where(monster => !monster.isDead).MinBy(monster => MathF.Abs(monster.positionX - hero.positionX));
        var distance = nearest == null ? float.PositiveInfinity : nearest.positionX - hero.positionX;
        Steer(MathF.Abs(distance) > Near || distance > 0 == hero.flipChar ? (distance > 0 ? "Horizontal+" : "Horizontal-") : "");
        if (MathF.Abs(distance) < Swings) Controls.Hold("Attack");
        else Controls.Release("Attack");
        if (MathF.Abs(distance) < Swings && Dice.Roll() < Remembers) Controls.Tap($"Skill{Dice.Between(1, Skills + 1)}");
    }

    void Steer(string next)
    {
        if (way != "") Controls.Release(way);
        if (next != "") Controls.Hold(next);
        way = next;
    }
}
