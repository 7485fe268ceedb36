public sealed partial class Fencer
{
    const float Body = 0.45f, TakesOff = 0.95f, Edge = 0.3f, HelpsNear = 7, Hungry = 0.35f, Fruit = 0.4f;

    readonly List<(float Middle, float Half)> grounds = [];

    /// <summary>Over thorns he does nothing else.</summary>
    bool isLeaping;

    protected override int LooksUpEvery => 6;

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
        else if (Next(x, side) is var (middle, half) && half > 0
            && (middle - x) * side - half - Body < TakesOff && !(goal is { } near && MathF.Abs(near - x) < Near))
        {
            if (goal is { } inside && MathF.Abs(inside - middle) < half + Body + Edge) Wait(inside);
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
        Steer(0);
    }

    void Leave(int side)
    {
        Controls.Release(InputHandler.AttackActionName);
        Steer(side);
    }

    void Leap(int side)
    {
        Leave(side);
        isLeaping = true;
        Controls.Hold(InputHandler.JumpActionName);
    }

    void LookAtGround()
    {
        grounds.Clear();
        foreach (var ground in Scenes.FindAll<DamageControllerTrapMap5>())
            if (ground.Object.Shown && ground.Get<StrikeInTime>() == null && ground.Get<Rolling>() == null)
                grounds.Add((ground.Object.ScenePlace.X, ground.Get<BoxShape>()!.Size.X / 2));
        // What traps bear takes more than it gives, unless there is hardly anything left to take.
        if (!IsHungry)
            foreach (var fruit in Scenes.FindAll<BonusInGame>())
                if (fruit is { isTrap: true, Object.Shown: true }) grounds.Add((fruit.Object.ScenePlace.X, Fruit));
        foreach (var strike in Scenes.FindAll<StrikeInTime>())
            if (strike is { Object.Shown: true, lasts: > Brief, box: BoxShape box } && strike.Object.Tag != PlayerController.TagPlayerAttack)
                grounds.Add((strike.Object.ScenePlace.X, box.Size.X / 2));
    }

    (float Middle, float Half) Next(float x, int side) =>
        grounds.Where(ground => (ground.Middle - x) * side > 0).OrderBy(ground => MathF.Abs(ground.Middle - x)).FirstOrDefault();

    bool IsHungry => Hero.stat.health.Hp < Hungry * Hero.stat.health.GetFinal();

    /// <summary>Before the nearest monster: supper when he needs it, and what helps monsters or turns his head.</summary>
    float? Goal()
    {
        var x = Hero.positionX;
        var wanted = Scenes.FindAll<TrapControl>().Where(thing => thing.Object.Shown).Select(thing => (thing.Object, X: thing.Object.ScenePlace.X))
            .Where(thing => thing.Object.Name switch
            {
                "hamper" or "keg" => IsHungry && MathF.Abs(thing.X - x) < HelpsNear,
                _ => thing.Object.Child("Ring") != null && MathF.Abs(thing.X - x) < HelpsNear && Monsters.Any(),
            })
            .Select(thing => thing.X).ToList();
        return wanted.Count > 0 ? wanted.MinBy(place => MathF.Abs(place - x)) : Nearest?.positionX;
    }
}
