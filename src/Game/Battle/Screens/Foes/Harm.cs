namespace Game;

/// <summary>Which kind of monster has cost the hero most health in this fight.</summary>
public sealed class Harm : Component
{
    readonly Dictionary<int, float> taken = [];
    float health;

    /// <summary>Nobody where poison, thorns or the clock did it.</summary>
    public int? Worst => taken.Count == 0 ? null : taken.MaxBy(static kind => kind.Value).Key;

    protected override void OnCreated() => this.When<PlayerHealth>(EventID.ChangeHP, Note);

    void Note(PlayerHealth now)
    {
        if (now.Hero is not { } hero || hero != ManagerModeBase.Instance?.mController) return;
        var lost = health - now.Hp;
        health = now.Hp;
        // While he uses a skill nothing hurts him but its own price.
        if (lost > 0 && !hero.isSkill && hero.takeDamage.value.characterController is EnemyController monster) Blame(monster.id, lost);
    }

    public void Blame(int monster, float health) => taken[monster] = taken.GetValueOrDefault(monster) + health;
}
