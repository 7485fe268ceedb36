/// <summary>What else the road tells about a monster: nothing to escape from, but it holds or not.</summary>
public sealed record Claim(int Monster, Func<Headless, EnemyController, bool> Holds)
{
    const int Other = 16;
    const float Blow = 100;

    /// <summary>
    /// Each entry pairs a monster's id with its test. The parts of one test run in order in the
    /// same battle, so a later measurement starts from what the earlier one left behind. With a
    /// Blow of 100, monster 4 has to lose more than 95 to a skill and less than 80 to a plain blow.
    /// </summary>
    public static readonly IReadOnlyList<Claim> All =
    [
        new(4, static (_, monster) => Lost(monster, isSkill: true) > 0.95f * Blow && Lost(monster) < 0.8f * Blow),
        new(18, static (game, _) => Comes(game, 20, static () => Scenes.Find<EffectSnakePosion>() != null) && Burns(game, Scenes.Find<EffectSnakePosion>()!.Object.ScenePlace.X)),
        new(19, static (_, low) => Lost(low, low) > 0 && Lost(low, low.controlerParent!) > 0),
        new(21, static (game, drummer) => Neighbour(game, drummer, away: 2, static other => other.bonusSpeed > 0)),
        new(23, static (game, toad) => Shaken(game, toad, blows: 10) == 2),
        new(26, static (game, tortoise) => Neighbour(game, tortoise, away: 2, static other => other.bonusAttack > 0)
            && !Neighbour(game, tortoise, away: 6, static other => other.bonusAttack > 0)),
        new(37, static (game, _) => Confused(game) is > 1.9f and < 2.2f),
        new(44, static (game, sack) => Shaken(game, sack, blows: 8) > 0 && Shaken(game, sack, blows: 8, isSkill: true) == 0),
        new(45, static (game, _) => Comes(game, 12, static () => Hero.redureAttack < 1)),
        new(47, static (game, first) => Struck(game, first, others: 11) == 12),
    ];

    static PlayerController Hero => ManagerModeBase.Instance.mController!;

    public bool Try(Headless game, TypeLevelMap difficulty, bool isStrengthened)
    {
        PracticeGround.Enter(game, 0, difficulty);
        var monster = Monsters.Come(Monster, 2.5f, isSpecial: isStrengthened);
        PracticeGround.Strengthen(monster);
        // False means either that the monster couldn't be hurt within 5 seconds, and then Holds
        // isn't asked, or that the claim failed.
        return Comes(game, 5, () => monster.CanHurt) && Holds(game, monster);
    }

    /// <summary>
    /// Asks before each frame and once more at the end, so a test that is already true costs no
    /// game time, and one with side effects, as in Neighbour, has to bear being repeated.
    /// </summary>
    static bool Comes(Headless game, float seconds, Func<bool> test)
    {
        for (var frame = 0; frame < seconds / Clock.Step && !test(); frame++) game.Frames(1);
        return test();
    }

    /// <summary>Whether it hurts to stand there.</summary>
    static bool Burns(Headless game, float x)
    {
        // Monsters are switched off first, so that their blows aren't taken for the burning; the
        // copy lets the list change meanwhile.
        foreach (var monster in ManagerModeBase.Instance.listEnemies.ToArray()) monster.Object.On = false;
        Hero.SetPosition(Hero.Object.ScenePlace with { X = x });
        var health = Hero.stat.health.Hp;
        return Comes(game, 2, () => Hero.stat.health.Hp < health);
    }

    /// <summary>
    /// Can strike one and measure another: with the parent as struck, it gives what the monster
    /// itself loses when its parent takes the blow. No frame passes in between, so only what goes
    /// at once counts.
    /// </summary>
    static float Lost(EnemyController monster, EnemyController? struck = null, bool isSkill = false)
    {
        var health = monster.stat.health.Hp;
        (struck ?? monster).TakeDamageCharacter(new() { damage = Blow, canHurt = true, reduceDamage = 1, isSkill = isSkill });
        return health - monster.stat.health.Hp;
    }

    /// <summary>How many of those who have come together one blow hits.</summary>
    static int Struck(Headless game, EnemyController first, int others)
    {
        // To hit all 12, the first and 11 others, one blow has to reach from 0.6 to 1.7 beside the
        // hero.
        const float apart = 0.1f;
        List<EnemyController> crowd = [first, .. Enumerable.Range(0, others).Select(_ => Monsters.Come(first.id, 0))];
        foreach (var (place, monster) in crowd.Index())
        {
            PracticeGround.Strengthen(monster);
            monster.SetPosition(monster.Object.ScenePlace with { X = Hero.positionX + 0.6f + place * apart });
        }
        Controls.Tap(InputHandler.AttackActionName);
        game.Frames(30);
        // Whoever is below full health counts as hit, so all have to be full before the blow.
        return crowd.Count(static monster => monster.stat.health.Hp < monster.stat.health.GetFinal());
    }

    /// <summary>How many others come out of it.</summary>
    static int Shaken(Headless game, EnemyController monster, int blows, bool isSkill = false)
    {
        var before = ManagerModeBase.Instance.listEnemies.Count;
        for (; blows > 0; blows--)
        {
            Lost(monster, isSkill: isSkill);
            game.Frames(2);
        }
        game.Frames(180);
        // A net change: one that leaves the list meanwhile takes one off the number.
        return ManagerModeBase.Instance.listEnemies.Count - before;
    }

    /// <summary>Whether it ever does that to somebody who stays so far away from it.</summary>
    static bool Neighbour(Headless game, EnemyController monster, float away, Predicate<EnemyController> test)
    {
        var other = Monsters.Come(Other, 0);
        return Comes(game, 20, () =>
        {
            // Set back at each look, so that walking doesn't change the distance.
            other.SetPosition(other.Object.ScenePlace with { X = monster.positionX + away });
            return test(other);
        });
    }

    /// <summary>The seconds for which left is right.</summary>
    static float Confused(Headless game)
    {
        Comes(game, 20, static () => Hero.buffController.IsConfused);
        // If no confusion came within 20 seconds, the next wait ends at once and the result is
        // about 0, which fails the claim.
        var since = Clock.Game;
        Comes(game, 20, static () => !Hero.buffController.IsConfused);
        return (float)(Clock.Game - since);
    }
}
