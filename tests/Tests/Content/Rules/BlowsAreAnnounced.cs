/// <summary>A monster's weapon flashes before each blow, also in its second act.</summary>
class BlowsAreAnnounced : ContentRule
{
    /// <summary>
    /// Steps of both attack lists are checked, but only those of type Attack.
    /// </summary>
    public override IEnumerable<string> Breaches() =>
        from monster in Parts.All<EnemyController>()
        let rules = monster.Component
        from step in rules.list_a_attack.Concat(rules.list_a_attack2).SelectMany(attack => attack.stepAttack)
        where step.typeStep == TypeStep.Attack && !Flashes(rules, step.nameAnim)
        select $"{monster.Template}: nothing announces {step.nameAnim} of {rules.Object.Name}";

    /// <summary>
    /// The effect has to belong to the same clip, and one of its frames needs a vfx whose name ends
    /// in "Glint"; a frame without a vfx doesn't count.
    /// </summary>
    static bool Flashes(EnemyController rules, string clip) =>
        rules.playEffectByFrame!.effects.Exists(effect => effect.animName == clip && effect.frames.Any(static frame => frame.vfx?.Name.EndsWith("Glint") == true));
}
