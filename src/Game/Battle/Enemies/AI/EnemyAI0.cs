namespace Game;

/// <summary>The AI of ordinary monsters. Some lose their temper after so many hits, and then fight in another way.</summary>
public class EnemyAI0 : EnemyAIMain
{
    public bool canChangeMode2;
    /// <summary>Calms down when the hero is out of its sight.</summary>
    public bool ModeOverRange;
    /// <summary>In a fit it strikes itself; others leave that to their partner.</summary>
    public bool NotUseChild;
    public int maxHit;
    /// <summary>Seconds from one fit to the next.</summary>
    public float timeCoolDownMode = 10;

    public TypeEnemyAI typeAI { get; private set; }

    double timeChange;

    protected override void StartAnew()
    {
        typeAI = TypeEnemyAI.Normal;
        controller.typeMode = TypeModeChar.Mode1;
        timeChange = double.NegativeInfinity;
    }

    protected override void Act()
    {
        if (canChangeMode2) CheckTemper();
        if (typeAI == TypeEnemyAI.Tru) AIEnemyTru();
        else AIEnemyNew2();
    }

    void CheckTemper()
    {
        if (controller.countHit <= maxHit) return;
        controller.countHit = 0;
        if (Clock.Game <= timeChange + timeCoolDownMode) return;
        timeChange = Clock.Game;
        Change(TypeEnemyAI.Tru, TypeModeChar.Mode2);
    }

    /// <summary>In a fit it strikes again and again.</summary>
    void AIEnemyTru()
    {
        if (isAttack || !target.IsAlive()) return;
        if (IsOutside) RunToPlayer();
        else if (MathF.Abs(target!.ScenePlace.X - controller.positionX) <= rangeSee)
        {
            if (NotUseChild) AttackPlayer();
            else ChildAttackPlayer();
        }
        else if (ModeOverRange) ChangeModeOne();
        else Approach();
    }

    public void ChangeModeOne() => Change(TypeEnemyAI.Normal, TypeModeChar.Mode1);

    void Change(TypeEnemyAI ways, TypeModeChar attacks)
    {
        typeAI = ways;
        controller.typeMode = attacks;
        RandomAttack();
    }
}

public enum TypeEnemyAI { Normal, Tru }
