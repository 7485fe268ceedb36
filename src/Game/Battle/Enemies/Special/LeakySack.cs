namespace Game;

/// <summary>Each blow shakes some of the gold out of a thief's sack; the rest falls with him.</summary>
public class LeakySack : Component
{
    const int Share = 6;

    public EnemyController thief = null!;

    protected override void OnStarted() => thief.onGetHurt.Add(this, Leak);

    void Leak()
    {
        var spilled = thief.isDead ? 0 : thief.coin_drop / Share;
        if (spilled == 0) return;
        thief.coin_drop -= spilled;
        ManagerModeBase.Instance.DropGold(spilled, Vector2.One, thief.LostHpPlace);
    }
}
