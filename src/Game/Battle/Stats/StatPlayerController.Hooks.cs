namespace Game;

/// <summary>Where a hero's items take part in a fight.</summary>
public partial class StatPlayerController
{
    /// <summary>The companion who sheds feathers at each hit.</summary>
    public const int Griffin = 13;

    /// <summary>A plain hit of this hero lands on a monster.</summary>
    public void OnPlayerAttackNormalEnemy(EnemyController monster)
    {
        ManagerModeBase.Instance?.DropGoldAccessory(hero, monster.LostHpPlace);
        oneTimeReduceDefensePlayerEnemy.AddTo(monster.stat.physicalDefense);
        oneTimeReduceAttackPlayerEnemy.AddTo(monster.stat.physicalDamage);
        Act(monster, onceAndForAll: !monster.isBoss);
    }

    /// <summary>A plain hit of another hero has landed on this one.</summary>
    public void OnPlayerBeAttacked(PlayerController attacker) => attacker.statPlayer.Act(hero, onceAndForAll: true);

    /// <summary>What this hero's items do to whom he has struck, and for himself.</summary>
    void Act(BaseCharacterController struck, bool onceAndForAll)
    {
        comboHit.AddCombo();
        if (hero is ArcherController) griffinFeather.Run();
        maskOfEnvy.OnAttackEnemy(struck);
        maskOfLust.OnAttackEnemy(struck);
        if (onceAndForAll) excalibur.HealthToDamagePure(struck);
        if (gungnir.Enable) struck.stat.gungnir.Run(hero);
        maskOfGreed.IncreaseStack();
        pandoraBox.IncreaseStack();
        katana.BleedTo(struck);
        rateAttackStun.CheckSturnEnemy(struck);
        if (chaosgloves.Enable)
        {
            chaosgloves.AddTo(struck.stat.physicalDefense);
            chaosgloves.IncreaseStack();
        }
        if (trishul.Enable && struck.takeDamage.value.isCrit) trishul.Run();
        if (crossbow.Enable)
        {
            crossbow.Run();
            griffinFeather.Run();
        }
        if (hero.dataPlayerIngame.ps == Griffin) griffinFeather.Run();
    }

    /// <summary>A plain hit misses the hero.</summary>
    public bool CanDodge() => dodgeAttack is DodgeAttack dodge && dodge.CanDodge();

    /// <summary>Brings the hero back in the moment of death.</summary>
    public bool Reborn() => philosopherStone.Reborn();
}
