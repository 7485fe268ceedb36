/// <summary>
/// Also answers: he dashes through the blows that he sees coming, jumps over what runs at him, and else steps back.
/// On the road he jumps over thorns, leaves marked ground, and first breaks what helps the monsters.
/// </summary>
public sealed partial class Fencer(ManagerModeBase battle) : Striker(battle)
{
    /// <summary>Seconds from what he sees to what he does.</summary>
    const float Reaction = 0.25f;

    /// <summary>How much further than a blow goes he feels safe, how many seconds before he is run over he jumps, and how far heads bite.</summary>
    const float Respect = 0.5f, Flight = 0.3f, Bites = 2.5f;

    /// <summary>Seconds until a bite falls, how late he dashes at whoever shoots, and how far ahead of their middle runners hurt.</summary>
    const float Bitten = 0.6f, Loosed = 0.1f, Chest = 1.6f;

    /// <summary>Seconds for which he keeps away from a blade that has come down.</summary>
    const float Lies = 0.15f;

    /// <summary>Seconds before whoever falls on him comes down, at which he dashes out of the shadow.</summary>
    const float Slams = 0.2f;

    /// <summary>Seconds that a swing of his own takes.</summary>
    const float Swing = 0.35f;

    /// <summary>The marks at which a blow falls.</summary>
    static readonly string[] Falls = ["e_swing", "e_shoot", "e_breath", "e_slam"];

    public override void Play()
    {
        if (Threat() is not { } threat || !Answer(threat)) base.Play();
    }

    /// <summary>Who will hit him next, in how many seconds, whether by running into him, and how late he answers.</summary>
    readonly record struct Coming(EnemyController By, float In, bool Runs, float Late = float.PositiveInfinity);

    Coming? Threat()
    {
        Coming? first = null;
        foreach (var monster in Monsters)
            if (!monster.isStun && (Bite(monster) ?? Blow(monster) ?? Charge(monster)) is { } next && !(first?.In <= next.In))
                first = next;
        return first;
    }

    float Ahead(EnemyController monster) => (Hero.positionX - monster.positionX) * (monster.Object.Mirrored ? 1 : -1);

    /// <summary>A blow that has been seen, and hasn't fallen yet.</summary>
    Coming? Blow(EnemyController monster)
    {
        if (!monster.isAttack || monster.skeletonAnimation is not { } figure || monster.rootCollider?.Get<BoxShape>() is not { } box) return null;
        var blow = figure.Current(Tracks.Acts);
        if (blow.Time < Reaction || figure.ClipSet?.Find(blow.Clip) is not { } clip) return null;
        var (falls, mark) = clip.Marks.Where(mark => Falls.Contains(mark.Name)).Select(mark => (mark.Time, mark.Name)).FirstOrDefault(mark => mark.Time + Lies > blow.Time);
        if (falls == 0) return null;
        var left = (falls - (float)blow.Time) / figure.Speed;
        if (mark == monster.e_shoot && monster.typeAttack == TypeAttack.Shoot) return left < Swing + Loosed ? new(monster, left, Runs: false, Loosed) : null;
        if (mark == "e_slam") return new(monster, left, Runs: false, Slams);
        var reach = (box.Size.X / 2 - box.Offset.X) * monster.Object.Scale.X;
        return Ahead(monster) < -Respect || Ahead(monster) > reach + Respect ? null : new(monster, left, Runs: false);
    }

    /// <summary>By one of several heads.</summary>
    Coming? Bite(EnemyController monster)
    {
        if (monster is not Boss4Controller { isStun: false } boss) return null;
        foreach (var head in boss.boss4ChildLife)
            if (head.attacking && head.skeleton.Current(head.trackId).Time is > Reaction and < Bitten
                && MathF.Abs(head.colliderGetHurt.Object.ScenePlace.X - Hero.positionX) < Bites) return new(monster, 0, Runs: false);
        return null;
    }

    Coming? Charge(EnemyController monster)
    {
        if (monster.Get<EnemyAIMain>() is not { } ai || Ahead(monster) <= 0) return null;
        float seconds = 0;
        if (monster is { isAttack: true } && ai.attackAnimE is { } attack && attack.stepAttack.ElementAtOrDefault(attack.indexStep + 1) is { } next && Runs(next))
        {
            // It still scrapes the ground.
            var blow = monster.skeletonAnimation!.Current(Tracks.Acts);
            if (blow.Time < Reaction) return null;
            seconds = (monster.skeletonAnimation.ClipSet?.Find(blow.Clip)?.Length ?? 0) - (float)blow.Time;
        }
        else if (!IsMount(monster) && !(ai is { throwTarget: true, stepAttack: { } step } && Runs(step))) return null;
        seconds += Math.Max(0, Ahead(monster) - Chest) / (monster.stat.moveSpeed.GetFinal() * ai.chargeSpeed);
        return seconds < Flight + Swing ? new(monster, seconds, Runs: true, Flight) : null;
    }

    static bool Runs(StepAttack step) => step.typeStep is TypeStep.RunThrowDamage or TypeStep.AttackToPlayerPosGround;

    /// <summary>Whether he is busy with it.</summary>
    bool Answer(in Coming threat)
    {
        if (threat.In > threat.Late)
        {
            // In the middle of a swing he could neither jump nor dash.
            Controls.Release("Attack");
            Steer(0);
            return true;
        }
        if (threat.Runs && (IsMount(threat.By) || !Hero.inputHandler.CanDash))
        {
            // From above he strikes what runs beneath him.
            isLeaping = true;
            Controls.Hold(InputHandler.JumpActionName);
            if (Hero.inAir) Controls.Hold(InputHandler.AttackActionName);
            return true;
        }
        Controls.Release("Attack");
        var away = Hero.positionX - threat.By.positionX;
        // Behind five heads there are claws.
        var way = Hero.inputHandler.CanDash && threat.By is not Boss4Controller ? -away : away;
        Steer(way);
        // He dashes where he looks, so he turns first, unless it only matters when he does.
        var anyWay = threat.Runs || MathF.Abs(away) < Near;
        if (Hero.inputHandler.CanDash && (anyWay || Hero.flipChar == way < 0)) Controls.Tap(InputHandler.DashActionName);
        return true;
    }

    static bool IsMount(EnemyController monster) => monster.Get<BossAI0Horse>() != null;
}
