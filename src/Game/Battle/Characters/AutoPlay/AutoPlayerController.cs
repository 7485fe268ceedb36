/*
 * Holds the AI that suits the mode and offers its wishes as input: a way, a skill, an attack, a
 * jump. While at least one of the two switches is on, `Update` clears the wishes of the last tick
 * and lets the AI state new ones, which the input properties then show. Without an AI these
 * properties give neutral values.
 */
namespace Game;

/// <summary>Lets a hero fight by itself. Without an AI it wants nothing.</summary>
public class AutoPlayerController(PlayerController player) : AutoController
{
    public bool isAutoAttack, isAutoSkill;

    public PlayerAI? aiBase => (PlayerAI?)_aiBase;

    public static AutoPlayerController GetInstance(PlayerController hero)
    {
        var auto = new AutoPlayerController(hero);
        auto.AddAI();
        return auto;
    }

    /// <summary>Heroes on trial and in raids are always played by hand.</summary>
    public override void AddAI() => _aiBase ??= ModeManager.Instance.CurrentModePlay switch
    {
        TypeMode.PVEMode or TypeMode.SurvivalMode or TypeMode.TrickMode => new PlayerAttackEnemyAI(player),
        TypeMode.TryingHero or TypeMode.RaidMode or TypeMode.None => null,
        _ => new PlayerAttackPlayerAI(player),
    };

    public bool IsAuto => isAutoAttack || isAutoSkill;
    public float MoveInput => aiBase?.moveInput ?? 0;
    public int SkillInput => aiBase?.skillInput ?? InputHandler.NoSkill;
    public bool IsAttack => aiBase is { isAttack: true };
    public bool IsJump => aiBase is { isJump: true };

    public void SetAutoPlayer(bool isAuto)
    {
        ActiveAutoAttack(isAuto);
        ActiveAutoSkill(isAuto);
    }

    public void ActiveAutoAttack(bool active) => Switch(ref isAutoAttack, active);
    public void ActiveAutoSkill(bool active) => Switch(ref isAutoSkill, active);

    /// <summary>As the player has chosen for this kind of battle.</summary>
    public void CheckAutoPlayer()
    {
        var mode = ModeManager.Instance.CurrentModePlay;
        ActiveAutoAttack(Hub.IsActivedAutoAttack(mode));
        ActiveAutoSkill(Hub.IsActivedAutoSkill(mode));
    }

    void Switch(ref bool which, bool active)
    {
        which = active;
        // With both switches off `Update` no longer clears anything, so it is done here; else a
        // `moveInput` of 1 would stay and read as a run to the right.
        if (!IsAuto) aiBase?.Reset();
    }

    public override void Update(float deltaTime)
    {
        if (!IsAuto || aiBase is not { } ai) return;
        // The AI sets only what it wants now, so an `isAttack` from the tick before would
        // otherwise still stand.
        ai.Reset();
        ai.UpdateAI(deltaTime);
    }
}
