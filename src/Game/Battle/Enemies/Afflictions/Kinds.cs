namespace Game;

// One for each source, so that a hero can suffer from several at once.

public class SkillBigMushroom : GiveDamageOnTime;

public class SkillMiniMushroom : GiveDamageOnTime;

public class SkillDragonRed : GiveDamageOnTime;

public class DamagePoisonSnake : GiveDamageOnTime;

public class DamagePosionMap6 : GiveDamageOnTime;

/// <summary>A swamp also holds the hero back.</summary>
public class SkillVenomSwamp : GiveDamageOnTime
{
    readonly Bonus slowEffect = new(0, -0.3f, 0);

    MoveSpeed? slowed;

    protected override void OnBegin()
    {
        slowed = characterGetDamage.stat.moveSpeed;
        slowed.AddBonus(slowEffect);
    }

    protected override void OnEnd() => slowed?.RemoveBonus(slowEffect);
}
