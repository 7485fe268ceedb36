namespace Game;

/// <summary>Hurts all who are in it, again and again.</summary>
public abstract class LastingSpell : StrikingSpell
{
    /// <summary>Once for each shape of theirs that is inside.</summary>
    protected readonly List<BaseCharacterController> enemies = [];

    Subscription? triggerEnter, triggerExit;

    protected override void OnShown()
    {
        enemies.Clear();
        (triggerEnter, triggerExit) = (reach.Touched.Add(Enter), reach.TouchEnded.Add(Exit));
    }

    protected override void OnHidden()
    {
        triggerEnter?.Dispose();
        triggerExit?.Dispose();
        foreach (var enemy in enemies) Free(enemy);
        enemies.Clear();
    }

    /// <param name="lasts">Seconds.</param>
    /// <param name="beat">Seconds between two blows.</param>
    protected void Begin(float lasts, float beat)
    {
        After(lasts, End);
        Run(Hurt(beat));
    }

    void Enter(Shape own, Shape other)
    {
        if (FighterOf(other) is not { } fighter || fighter == mage || fighter is PetController || !Catches(fighter)) return;
        enemies.Add(fighter);
    }

    void Exit(Shape own, Shape other)
    {
        if (FighterOf(other) is { } fighter && enemies.Remove(fighter)) Free(fighter);
    }

    /// <summary>Whether it can do anything to this one, and what it does to him at once.</summary>
    protected virtual bool Catches(BaseCharacterController fighter) => true;

    protected virtual void Free(BaseCharacterController fighter) { }

    IEnumerator<Wait> Hurt(float beat)
    {
        while (true)
        {
            yield return Wait.Seconds(beat);
            if (!Hurts) continue;
            for (var i = enemies.Count - 1; i >= 0; i--)
                if (enemies[i] is { CanHurt: true, isDead: false } enemy && enemies.IndexOf(enemy) == i)
                    enemy.TakeDamageCharacter(shooterDamageController.GetDamage());
        }
    }

    protected virtual bool Hurts => true;
}
