/// <summary>How a meeting goes, frame by frame.</summary>
sealed class Course
{
    /// <summary>Before he does something, before he sees it come when he is waiting for that, after he has done it, and in which an earlier hit no longer hinders him: frames.</summary>
    const int Reaction = 15, SeesItCome = 10, After = 90, Recovers = 20;

    /// <summary>For which it may let him wait for its warning, and for which he follows one: frames.</summary>
    const int LongestWait = 1800, LongestAnswer = 600;

    /// <summary>How near its middle touches him, and how many seconds before that he acts.</summary>
    const float Touches = 1.3f, InTime = 0.3f;

    /// <summary>Seconds for which a blow that has fallen still hurts.</summary>
    const float Lies = 0.15f;

    static readonly string[] Falls = ["e_swing", "e_shoot"];

    /// <summary>The share of its health that is left to who is half beaten, and seconds.</summary>
    const float Wounded = 0.4f, LongestEntrance = 9;

    /// <summary>What runs at once comes from further away.</summary>
    const float Gallop = 4;

    /// <summary>Blows for any temper.</summary>
    const int Enough = 99;

    readonly Headless game;
    readonly Advice advice;
    readonly ManagerModeBase battle = ManagerModeBase.Instance;
    readonly EnemyController monster;
    /// <summary>Nothing for a beast with several heads.</summary>
    readonly EnemyAIMain? ai;
    readonly Striker hand;
    readonly bool isFurious;
    float health, itsHealth, lastX, speed;
    int frames, blows, sinceHit = Recovers, hasComeFor;
    string? hit;
    string held = "";
    bool hasStruck, hasRested, isOver, isWarned, isWarnedAnew;

    PlayerController Hero => battle.mController!;

    public Course(Headless game, Advice advice, Meeting meeting)
    {
        (this.game, this.advice) = (game, advice);
        monster = Monsters.Come(advice.Monster, meeting.From + (advice.Warning == "run" ? Gallop : 0), isSpecial: meeting.Mood == Mood.Strengthened);
        if (advice.OnFoot)
        {
            game.RunUntil(() => monster.CanHurt, LongestEntrance);
            monster.stat.ReduceHealth(float.MaxValue, default, false);
            monster = Scenes.Find<ManagerBoss1>()!.enemyBossHero;
            game.RunUntil(() => monster.CanHurt, LongestEntrance);
        }
        if (monster.typeSpawn == TypeSpawnEnemy.POSPLAYER) monster.SetPosition(monster.Object.ScenePlace with { X = Hero.positionX });
        PracticeGround.Strengthen(monster);
        ai = monster.Get<EnemyAIMain>();
        monster.beginAttack.Add(monster, _ => blows++);
        hand = new(battle);
        isFurious = meeting.Mood == Mood.Furious;
        (health, itsHealth, lastX) = (Hero.stat.health.Hp, monster.stat.health.Hp, monster.positionX);
    }

    public Meeting.Outcome? Play(int? standsFor)
    {
        while (!isWarnedAnew || sinceHit < Recovers || isFurious && monster.typeMode != TypeModeChar.Mode2)
        {
            if (frames == LongestWait || isFurious && !Enrage()) return null;
            if (advice.Fights || isFurious) hand.Play();
            Frame();
        }
        LetGo();
        (frames, hasRested, isOver) = (0, false, false);
        Pass(Reaction);
        (hit, hasStruck) = (null, false);
        if (standsFor != null)
            while (frames < standsFor) Frame();
        else
        {
            foreach (var word in advice.Keys.Split(' ')) Do(word);
            Pass(After);
        }
        LetGo();
        return new(hit, hasStruck, frames);
    }

    static void LetGo()
    {
        foreach (var control in (string[])[Controls.Left, Controls.Right, InputHandler.JumpActionName, InputHandler.AttackActionName]) Controls.Release(control);
    }

    /// <summary>Whether it ever gets furious.</summary>
    bool Enrage()
    {
        if (!monster.CanHurt) return true;
        if (ai is EnemyAI0 { canChangeMode2: true }) monster.countHit = Enough;
        else if (monster.Get<SecondAct>() == null) return false;
        else if (monster.typeMode == TypeModeChar.Mode1) monster.stat.health.SetPercent(Wounded);
        return true;
    }

    void Frame()
    {
        game.Frames(1);
        frames++;
        sinceHit++;
        var now = Hero.stat.health.Hp;
        // While he uses a skill nothing hurts him but its own price.
        if (now < health && !Hero.isSkill || Hero.buffController.IsConfused || Hero.isStun || Hero.isFreeze)
        {
            hit ??= FormattableString.Invariant($"{frames * Clock.Step:0.0} s {monster.skeletonAnimation!.Current(Tracks.Acts).Clip}");
            sinceHit = 0;
        }
        hasStruck |= monster.stat.health.Hp < itsHealth;
        (health, itsHealth) = (now, monster.stat.health.Hp);
        (speed, lastX) = ((monster.positionX - lastX) / (float)Clock.Step, monster.positionX);
        hasComeFor = IsAhead(monster.positionX, speed) ? hasComeFor + 1 : 0;
        hasRested |= IsResting || IsDown;
        (isWarnedAnew, isWarned) = (!isWarned && IsWarned, IsWarned);
        // Of its next blow it warns anew.
        isOver = frames >= LongestAnswer || hasRested && !IsDown && ai is { isAttack: true } or { throwTarget: true }
            || isWarnedAnew && ai is EnemyAI0 { typeAI: TypeEnemyAI.Tru };
    }

    void Pass(int count)
    {
        for (; count > 0 && !isOver; count--) Frame();
    }

    void Until(Func<bool> test)
    {
        while (!isOver && !test()) Frame();
    }

    void Do(string word)
    {
        if (isOver) return;
        if (int.TryParse(word, out var count)) Pass(count);
        else if (word == "Near") Until(() => IsNear);
        else if (word == "Fallen") Until(() => HasFallen);
        else if (word == "Next")
        {
            var last = blows;
            Until(() => blows > last);
            Pass(Reaction);
        }
        else if (word == "Rest") Until(() => IsResting);
        else if (word is "Strike" or "StrikeFirst")
        {
            hand.IsInHurry = word == "StrikeFirst";
            Until(() =>
            {
                hand.Play();
                return word == "StrikeFirst" && (hasStruck || hit != null);
            });
            isOver = true;
        }
        else if (word[0] == '+') Controls.Hold(held = Control(word[1..]));
        else if (word[0] == '-') Controls.Release(held);
        else Controls.Tap(word);
    }

    string Control(string word) =>
        word is "Back" or "In" ? monster.positionX > Hero.positionX == (word == "In") ? Controls.Right : Controls.Left : word;

    /// <summary>Its blow is broken off, though its mind is still on it.</summary>
    bool IsDown => monster.isFall || monster.isStun;

    bool IsResting => !monster.isAttack && ai?.stepAttack?.typeStep == TypeStep.Wait;

    bool IsWarned => advice.Warning == "rest" ? IsResting : Warning is var (_, seen, at) && seen >= at;

    /// <summary>What was thrown, too.</summary>
    bool HasFallen =>
        (Warning is not var (clip, seen, _) || clip.Marks.LastOrDefault(mark => Falls.Contains(mark.Name)) is { Time: > 0 } fall && fall.Time + Lies < seen)
        && !Missiles.Any();

    /// <summary>The clip that warns, for how long it has been playing, and when one sees it.</summary>
    (Clip Clip, double Seen, double At)? Warning
    {
        get
        {
            var figure = monster.skeletonAnimation!;
            var words = advice.Warning.Split(' ');
            for (var track = Tracks.Ground; track <= Tracks.Named; track++)
            {
                var playing = figure.Current(track);
                if (playing.Clip is { Length: > 0 } name && words.Contains(name) && figure.ClipSet?.Find(name) is { } clip)
                    return (clip, playing.Time, clip.Marks.FirstOrDefault(mark => words.Contains(mark.Name)).Time);
            }
            return null;
        }
    }

    bool IsNear =>
        hasComeFor > SeesItCome && Comes(monster.positionX, speed) || Missiles.Any(missile => Comes(missile.Object.ScenePlace.X, missile.Get<Body>()!.Velocity.X));

    static IEnumerable<ArrowController> Missiles => Scenes.FindAll<ArrowController>().Where(static missile => missile.Object.Tag == PlayerController.TagEnemyAttack);

    bool IsAhead(float x, float speed) => (Hero.positionX - x) * speed > 0;

    bool Comes(float x, float speed) =>
        IsAhead(x, speed) && MathF.Abs(Hero.positionX - x) < Touches + InTime * MathF.Abs(speed);
}
