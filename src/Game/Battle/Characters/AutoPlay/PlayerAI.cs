using Kelvo.AI;

namespace Game;

/// <summary>Plays a hero. It moves nothing itself: it says what it wants, as a player's keys would.</summary>
public abstract partial class PlayerAI : AIBase
{
    /// <summary>What it wants: a way from -1 to 1; a skill, a dash or nothing; an attack; a jump.</summary>
    public float moveInput;
    public int skillInput = InputHandler.NoSkill;
    public bool isAttack, isJump;

    /// <summary>Decides what to do about the target.</summary>
    public readonly AIStateController stateController;

    protected PlayerAI(PlayerController hero, AIState? start)
    {
        mController = hero;
        numSkills = hero.skillController.numberSkillActives;
        stateController = new(this, start);
    }

    public void Reset()
    {
        moveInput = 0;
        skillInput = InputHandler.NoSkill;
        isAttack = isJump = false;
    }

    public bool IsAutoAttack => mController!.autoController.isAutoAttack;
    public bool IsAutoSkill => mController!.autoController.isAutoSkill;

    /// <summary>The hero can't act now.</summary>
    public bool IsMute =>
        mController is not { isPlaying: true, isControl: true, isDead: false, isOutOfGate: false, inputHandler.isDash: false };
}
