namespace Game;

/// Lets a hero fight by itself. Without an AI it wants nothing.
public class AutoPlayerController
{
    public bool isAutoAttack, isAutoSkill;

    public PlayerAI? aiBase { get; private set; }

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

    void Switch(ref bool which, bool active)
    {
        which = active;
        if (!IsAuto) aiBase?.Reset();
    }

    public void RemoveAI() => aiBase = null;

    public void Update(float deltaTime)
    {
        if (!IsAuto || aiBase == null) return;
        aiBase.Reset();
        aiBase.UpdateAI(deltaTime);
    }
}

/// What an AI asks of its hero.
public abstract class PlayerAI
{
    public float moveInput;
    public int skillInput = InputHandler.NoSkill;
    public bool isAttack, isJump;

    public void Reset() => (moveInput, skillInput, isAttack, isJump) = (0, InputHandler.NoSkill, false, false);

    public abstract void UpdateAI(float time);
}
