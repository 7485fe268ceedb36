namespace Game;

public abstract partial class SkillController
{
    /// <summary>Calls the god that fights beside the hero for a while. The hero itself goes on meanwhile.</summary>
    public void UseUltiSkill()
    {
        if (TutorialUiManager.Instance is { HoldsHero: true } || control.isSkill || control.isAttack) return;
        if (GetSkill(UseSkill.Ultimate) is not { IsReady: true } skill || ManagerSpawnEnemyBase.controls is not { } battle) return;
        StartCoolDown(UseSkill.Ultimate, skill);
        CountUse(skill);
        battle.SpawnPet(control.isEnemy);
    }
}
