public sealed partial class Fencer
{
    /// <summary>
    /// Distances along x, except Hungry, which is a share of his health.
    /// </summary>
    const float Body = 0.45f, TakesOff = 0.95f, Edge = 0.3f, HelpsNear = 7, Hungry = 0.2f, Fruit = 1.7f, Cloud = 0.9f, Blade = 2.2f;

    /// <summary>Ground that harms him. What passes is waited for, all else leapt over.</summary>
    readonly record struct Ground(float Middle, float Half, bool Passes = true);

    /// <summary>
    /// Filled anew whenever Act gets past a leap, so it is out of date while he is in the air.
    /// </summary>
    readonly List<Ground> grounds = [];

    /// <summary>Over thorns he does nothing else.</summary>
    bool isLeaping;

    protected override int LooksUpEvery => 6;

    /// <summary>
    /// The first that applies wins: a leap under way, passing dangers, ground under him, ground
    /// ahead, and only then the fight.
    /// </summary>
    protected override void Act()
    {
        if (isLeaping && (Hero.inAir || Hero.jumped))
        {
            if (Hero.Velocity.Y <= 0) Controls.Release(InputHandler.JumpActionName);
            return;
        }
        if (isLeaping) Controls.Release(InputHandler.JumpActionName);
        isLeaping = false;
        LookAtGround();
        var (x, goal) = (Hero.positionX, Goal());
        var side = goal < x ? -1 : 1;
        if (Passes(x, side, goal)) return;
        if (grounds.Find(ground => MathF.Abs(ground.Middle - x) < ground.Half + Body) is { Half: > 0 } under) Leave(x < under.Middle ? -1 : 1);
        else if (Next(x, side) is { Half: > 0 } next && (next.Middle - x) * side - next.Half - Body is < TakesOff and var room
            && !(goal is { } near && MathF.Abs(near - x) < Near))
        {
            // Thorns at 10 with a half of 1 hold any goal between 8.25 and 11.75. From 8 he has
            // 0.55 of room: a goal at 10 is within Blade, so he waits; one at 11 isn't, so he
            // fights on until the room is down to Edge, then leaps.
            var isInside = goal is { } inside && MathF.Abs(inside - next.Middle) < next.Half + Body + Edge;
            if (next.Passes || isInside && MathF.Abs(goal!.Value - x) < Blade) Wait(goal);
            else if (isInside && room > Edge) Fight(goal);
            else Leap(side);
        }
        else Fight(goal);
    }

    /// <summary>He notices when left is right.</summary>
    protected override void Steer(float side) => base.Steer(Hero.buffController.IsConfused ? -side : side);

    /// <summary>Whoever stands in the thorns is struck from their edge.</summary>
    void Wait(float? goal)
    {
        Fight(goal);
        // Comes after Fight to cancel its steering. If the goal lies behind him that steering
        // stands, so that he can turn.
        if (goal == null || goal > Hero.positionX != Hero.flipChar) Steer(0);
    }

    void Leave(int side)
    {
        Controls.Release(InputHandler.AttackActionName);
        Steer(side);
    }

    void Leap(int side)
    {
        // The strike is let go before the jump, because in mid-swing he couldn't take off. Side 0
        // goes straight up.
        Leave(side);
        isLeaping = true;
        Controls.Hold(InputHandler.JumpActionName);
    }

    void LookAtGround()
    {
        grounds.Clear();
        // What rolls or strikes for a time is left to Passes and the next loop.
        foreach (var ground in Scenes.FindAll<DamageControllerTrapMap5>())
            if (ground.Object.Shown && ground.Get<StrikeInTime>() == null && ground.Get<Rolling>() == null)
                See(ground, ground.Get<BoxShape>()!.Size.X / 2, passes: false);
        foreach (var strike in Scenes.FindAll<StrikeInTime>())
            if (strike is { Object.Shown: true, lasts: > Brief, box: BoxShape box } && strike.Object.Tag != PlayerController.TagPlayerAttack)
                See(strike, box.Size.X / 2, passes: false);
        foreach (var cloud in Scenes.FindAll<PoisonField>())
            if (cloud.Object.Shown) See(cloud, Cloud);
        // What traps bear takes more than it gives, unless there is hardly anything left to take.
        foreach (var fruit in Scenes.FindAll<BonusInGame>())
            if (fruit is { isTrap: true, Object.Shown: true } && !IsHungry) See(fruit, Fruit);
    }

    /// <summary>
    /// A half must be above 0, since Act reads 0 as no ground found.
    /// </summary>
    void See(Component harm, float half, bool passes = true) => grounds.Add(new(harm.Object.ScenePlace.X, half, passes));

    /// <summary>
    /// Nearest by middle, not by edge. With nothing ahead it gives the default, whose half is 0.
    /// </summary>
    Ground Next(float x, int side) =>
        grounds.Where(ground => (ground.Middle - x) * side > 0).OrderBy(ground => MathF.Abs(ground.Middle - x)).FirstOrDefault();

    bool IsHungry => Hero.stat.health.Hp < Hungry * Hero.stat.health.GetFinal();

    /// <summary>Before the nearest monster: supper when he needs it, and what helps monsters or turns his head.</summary>
    float? Goal()
    {
        var x = Hero.positionX;
        // A hamper counts only when he is hungry. A thing with a ring needs a living goal too: it
        // is skipped without a monster, or when one is closer by Near or more.
        var wanted = Scenes.FindAll<TrapControl>().Where(thing => thing.Object.Shown).Select(thing => (thing.Object, X: thing.Object.ScenePlace.X))
            .Where(thing => thing.Object.Name switch
            {
                "hamper" => IsHungry && MathF.Abs(thing.X - x) < HelpsNear,
                _ => thing.Object.Child("Ring") != null && MathF.Abs(thing.X - x) < HelpsNear
                    && Nearest is { } monster && MathF.Abs(monster.positionX - x) > MathF.Abs(thing.X - x) - Near,
            })
            .Select(thing => thing.X).ToList();
        // Null when neither a thing nor a monster is left; Act then looks right.
        return wanted.Count > 0 ? wanted.MinBy(place => MathF.Abs(place - x)) : Nearest?.positionX;
    }
}
