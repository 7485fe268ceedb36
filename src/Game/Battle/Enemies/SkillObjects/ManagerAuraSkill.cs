namespace Game;

public enum TypeEnemyBuff { None, Speed, Attack }

/// <summary>Goes with the monster that sent it out, and ends with it.</summary>
public abstract class MonsterField : Component
{
    public float timeEffect = 5, timeDestroy = 10;

    SkillObjectController controls => field ??= Get<SkillObjectController>()!;
    Action leave => field ??= Leave;

    protected override void OnShown() => After(timeDestroy, leave);

    protected override void OnHidden() => Cancel(leave);

    protected override void OnFrame(float dt)
    {
        if (controls.characterController is not { } caster) return;
        if (!caster.IsAlive() || caster.isDead || !caster.Object.Shown) Leave();
        else Object.ScenePlace = caster.Object.ScenePlace;
    }

    void Leave() => SmartPool.Despawn(Object);
}

/// <summary>Strengthens the monsters that it touches. Its shape has the tag "Buff".</summary>
public class ManagerAuraSkill : MonsterField
{
    public TypeEnemyBuff typeBuff;
    public Colour colorGhost = Colour.White;
}
