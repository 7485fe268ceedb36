/// <summary>Who strikes fast makes a body flash three times a second: where it is large, only half white.</summary>
class BossesFlashSoftly : ContentRule
{
    public override IEnumerable<string> Breaches() =>
        from monster in Parts.All<EnemyController>()
        where monster.Component is { isBoss: true, getHurtColor.A: > 0.6f }
        select $"{monster.Template}: {monster.Component.Object.Name} flashes white all over";
}
