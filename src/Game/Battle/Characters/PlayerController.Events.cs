namespace Game;

/// <summary>What the hero does when the battle tells it something.</summary>
public partial class PlayerController
{
    void OnPlayerAttackNormalEnemy(EnemyController monster)
    {
        PostSawEnemy(monster);
        statPlayer.OnPlayerAttackNormalEnemy(monster);
    }

    void OnKillEnemy() => statPlayer.playerHealth.AddWhenKillEnemy();

    /// <summary>After each plain hit on this hero.</summary>
    public virtual void OnPlayerBeAttacked(BaseCharacterController? attacker)
    {
        if (attacker == null) return;
        if (statPlayer.spikeArmor.Enable) skillController.SetPassiveSpikeArmor(attacker);
        if (skillController is SlashSkillController { isSK_SkillActiveSpikeArmor: true } blade) blade.SetActiveSpikeArmor(attacker);
        statPlayer.snowFlower.Run(attacker);
        attacker.stat.OnAttackToPlayerController(this);
        if (attacker is EnemyController monster) PostSawEnemy(monster);
        else if (attacker is PlayerController rival) statPlayer.OnPlayerBeAttacked(rival);
    }

    /// <summary>A hero on trial knows no monsters.</summary>
    void PostSawEnemy(EnemyController monster)
    {
        if (!Hub.isTryingHero) this.PostEvent(EventID.SawEnemy, monster);
    }
}
