namespace Content;

/// <summary>The steps of monsters' attacks. Distances are in units, times in seconds.</summary>
static class Steps
{
    /// <summary>Plays a clip, begun when the hero is within this distance. Marks in the clip say when it hurts.</summary>
    public static StepAttack Strike(string clip, float within, bool fromAbove = false) =>
        new() { typeStep = TypeStep.Attack, nameAnim = clip, rangeAttack = new(0, within), isFlyAttack = fromAbove };

    /// <summary>Stands still for a while: the moment to hit it.</summary>
    /// <param name="clip">The name of a clip that loops.</param>
    public static StepAttack Rest(float seconds, string clip = "idle") =>
        new() { typeStep = TypeStep.Wait, Wait = seconds, nameAnim = clip, loopAnim = true };

    /// <summary>The same in short steps, with each of which it turns to the hero: nobody stays behind it for long.</summary>
    public static IEnumerable<StepAttack> Watch(float seconds)
    {
        const float look = 0.5f;
        var looks = (int)MathF.Ceiling(seconds / look);
        for (var i = 0; i < looks; i++)
            // Without a clip of its own, as that would begin anew each time; it stands as it does between its steps.
            yield return new() { typeStep = TypeStep.Wait, Wait = seconds / looks, lookPlayer = true };
    }

    /// <summary>A flyer's rest, for which it comes down.</summary>
    public static StepAttack Sink(float seconds, string clip = "idle")
    {
        var rest = Rest(seconds, clip);
        rest.sinks = true;
        return rest;
    }

    /// <summary>Goes backwards, with its eyes on the hero.</summary>
    public static StepAttack Retreat(float far, float height = 0) =>
        new() { typeStep = TypeStep.MoveBackPlayer, MoveAway = new(far, height) };

    /// <summary>Runs into the hero, and on past him for this distance.</summary>
    public static StepAttack Charge(float past, string clip = "charge") =>
        new() { typeStep = TypeStep.RunThrowDamage, rangeAttack = new(past, 0), nameAnim = clip, loopAnim = true, loopAudio = true };

    /// <summary>Runs past the hero without hurting him.</summary>
    public static StepAttack RunPast(float past) => new() { typeStep = TypeStep.RunThrowPlayer, rangeAttack = new(past, 0) };

    /// <summary>Comes down from the air to the ground.</summary>
    public static StepAttack Dive(float within, string clip = "dive") =>
        new()
        {
            typeStep = TypeStep.AttackToPlayerPosGround,
            rangeAttack = new(0, within),
            nameAnim = clip,
            loopAnim = true,
            isFlyAttack = true,
        };

    /// <summary>Plays a clip to its end, wherever the hero is.</summary>
    public static StepAttack Fade(string clip) =>
        new() { typeStep = TypeStep.SetPosZ, PosZ = EnemyController.InSight, isAnimFinish = true, nameAnim = clip };

    /// <summary>Stays out of sight.</summary>
    public static StepAttack Away(float seconds) => new() { typeStep = TypeStep.SetPosZ, PosZ = -100, Wait = seconds };

    /// <summary>Sends out one of the monster's `listObjSkill`.</summary>
    public static StepAttack Cast(string clip, float within, int skill = 0) =>
        new() { typeStep = TypeStep.Attack, nameAnim = clip, rangeAttack = new(0, within), isSkillObject = true, indexObjectSkill = skill };
}
