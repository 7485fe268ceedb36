namespace Game;

/// <summary>Wounded, a monster changes to its second list of attacks, and stays with it as long as it lives.</summary>
public class SecondAct : Component
{
    /// <summary>The share of its health below which it does so.</summary>
    const float Wounded = 0.5f;

    public EnemyController controller = null!;
    public EnemyAIMain ai = null!;
    /// <summary>Shown from then on.</summary>
    public SceneObject? aura;

    protected override void OnShown() => Show(false);

    /// <summary>A blow that is being played is brought to its end first.</summary>
    protected override void OnFrame(float dt)
    {
        if (controller.isDead) Show(false);
        else if (controller is { typeMode: TypeModeChar.Mode1, OnlyPasses: false, CanHurt: true, isAttack: false, stat: { } stat }
            && !ai.throwTarget && stat.health.GetPercent() <= Wounded)
        {
            controller.typeMode = TypeModeChar.Mode2;
            ai.RandomAttack();
            Show(true);
        }
    }

    void Show(bool on)
    {
        if (aura != null) aura.On = on;
    }
}
