namespace Game;

/// <summary>The health of a boss, or of a strong monster. With several of them it shows the one that was hit last.</summary>
public class ControlUIBossHP : Component
{
    public const float scaleHealthBoss = 1, scaleHealthEnemy = 0.8f;

    /// <summary>The state of its animation.</summary>
    public const string Blow = "Blow";

    public Bar sldBossHp = null!;

    /// <summary>Plays at every blow.</summary>
    public Motion? animaEffect;

    public Label txtBosName = null!;
    public Picture iconBoss = null!, iconEnemy = null!;

    /// <summary>One for each full health that is still to come.</summary>
    public SceneObject[] toCome = [];

    /// <summary>Whose health it is.</summary>
    public EnemyController? Shows { get; private set; }

    public void Init(EnemyController monster)
    {
        if (monster.isBoss == monster.isSpecial) return;
        var place = ObjectDataManager.Instance.enemycollectionData.listBossCollection.IndexOf(monster.id);
        if (monster.isBoss && place >= 0) iconBoss.Sprite = $"icon_boss{place + 1}_active";
        sldBossHp.Value = 1;
        Show(monster);
        monster.stat.health.OnChange.Add(monster, share => Follow(monster, share));
    }

    void Follow(EnemyController monster, float share)
    {
        Object.On = share > 0;
        if (share <= 0) return;
        if (share < 1) animaEffect?.Play(Blow);
        sldBossHp.Value = share;
        Show(monster);
    }

    void Show(EnemyController monster)
    {
        Shows = monster;
        Object.Scale = new(monster.isBoss ? scaleHealthBoss : scaleHealthEnemy);
        iconBoss.Object.On = monster.isBoss;
        iconEnemy.Object.On = !monster.isBoss;
        txtBosName.Text = ObjectDataManager.Instance.GetEnemyNameById(monster.id);
        for (var i = 0; i < toCome.Length; i++) toCome[i].On = i < monster.healthsToCome;
    }
}
