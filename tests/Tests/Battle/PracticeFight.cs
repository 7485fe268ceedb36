using Content;

/// <summary>The practice ground of the real game, played by a script.</summary>
sealed class PracticeFight : IDisposable
{
    public readonly Headless Game;
    readonly List<string> seen = [];

    /// <param name="skills">Their places in the skill tree, instead of those that the practice ground gives.</param>
    public PracticeFight(int hero = 0, params int[] skills) : this(hero, skills, [], []) { }

    /// <param name="treasures">What the hero wears: each piece, then its level.</param>
    /// <param name="content">Comes before that of the game.</param>
    public PracticeFight(int hero, int[] skills, int[] treasures, IAssetSource[] content)
    {
        Game = Headless.Start(1, [.. content, .. PracticeGround.Sources]);
        PracticeGround.Battle.dataHero.al = [.. treasures];
        if (skills.Length > 0)
            PracticeGround.Battle.dataHero.sl = [.. skills.SelectMany(node => new[] { node * 100, 1 })];
        DataSceneManager.Instance.heroId = hero;
        Game.Load(PracticeGround.Name);
        Look();
    }

    public PlayerController Hero => ManagerModeBase.Instance.mController!;
    public float X => Hero.positionX;
    public ManagerStateCamera Camera => ManagerStateCamera.Instance;

    /// <summary>The fight with the hero already in control, alone where the test wants him.</summary>
    public static PracticeFight InControl(float x = -4, int hero = 0, params int[] skills)
    {
        var fight = new PracticeFight(hero, skills);
        fight.Play("60");
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = x });
        return fight;
    }

    /// <summary>
    /// A number passes frames, "+Attack" holds a control and "-Attack" lets it go, "Attack" taps it.
    /// Answers with what the hero was seen to do, one clip after another.
    /// </summary>
    public string Play(string script)
    {
        seen.RemoveRange(0, Math.Max(0, seen.Count - 1));
        foreach (var word in script.Split(' '))
            if (int.TryParse(word, out var frames))
                for (var i = 0; i < frames; i++)
                {
                    Game.Frames(1);
                    Look();
                }
            else if (word[0] == '+') Controls.Hold(word[1..]);
            else if (word[0] == '-') Controls.Release(word[1..]);
            else Controls.Tap(word);
        return string.Join(' ', seen);
    }

    /// <summary>What lies uppermost is what one sees.</summary>
    void Look()
    {
        var figure = Hero.skeletonAnimation!;
        var top = "";
        for (var track = 0; track <= 3; track++)
            if (figure.Current(track).Clip is { Length: > 0 } clip) top = clip;
        if (seen.Count == 0 || seen[^1] != top) seen.Add(top);
    }

    /// <summary>The hero stands, and strikes as soon as he is asked to.</summary>
    public bool Strikes()
    {
        Play("1");
        var skeleton = Hero.playerSkeletonController!;
        var stands = skeleton.IsAnimIdle() && seen[^1] == skeleton.GetCurrentAnimation();
        Play("Attack 1");
        return stands && Hero is { isAttack: true, isSkill: false } && seen[^1] == Hero.skeletonAnimation!.Current(1).Clip;
    }

    /// <summary>A dummy alone on the road, which nothing fells or moves, and how often it was hit.</summary>
    public TrainingDummy Target(out Func<int> hits)
    {
        foreach (var other in ManagerModeBase.Instance.listEnemies.Skip(1).ToArray()) other.Object.On = false;
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        dummy.health = 1e7f;
        dummy.throwOut = default;
        dummy.UpdateInfo();
        var landed = 0;
        dummy.stat.health.OnChange.Add(dummy, _ => landed++);
        hits = () => landed;
        return dummy;
    }

    /// <summary>A hit as a monster deals it.</summary>
    public void Strike(float damage, bool push = false) => Hero.TakeDamageCharacter(new()
    {
        damage = damage, canHurt = true, reduceDamage = 1, isPushBack = push, distancePushBack = 1,
        characterController = (BaseCharacterController)ManagerModeBase.Instance.listEnemies[0],
    });

    public void Dispose() => Game.Dispose();
}
