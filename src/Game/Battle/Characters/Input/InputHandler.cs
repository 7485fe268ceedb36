using System.Collections.Immutable;

namespace Game;

/// <summary>
/// What the hero is asked to do: by the player, or by its automatic play where the player asks for nothing.
/// An opposing hero hears only the latter, and so does one whom the player watches.
/// </summary>
public partial class InputHandler
{
    public const string AttackActionName = "Attack", JumpActionName = "Jump", DashActionName = "Dash", Horizontal = "Horizontal";
    public const string SkillFirst = "Skill1", SkillSecond = "Skill2", SkillThird = "Skill3", SkillFourth = "Skill4";
    /// <summary>The moves of a guided lesson.</summary>
    public const string MoveLeft = "MoveLeft", MoveRight = "MoveRight";

    /// <summary>What `SkillInput` answers beside the skills 0 to 3.</summary>
    public const int NoSkill = -1, DashInput = 4;

    /// <summary>Seconds until a chain of attacks is forgotten.</summary>
    public const float TimeLastCombo = 0.5f;

    public static readonly ImmutableArray<string> skillNames = [SkillFirst, SkillSecond, SkillThird, SkillFourth];

    /// <summary>Seconds between two dashes, by hero id.</summary>
    public static readonly ImmutableArray<float> timeToNextDash = [3, 4, 2, 2.5f, 3, 3];

    public readonly PlayerController control;
    public readonly MouseLead mouse;
    readonly PlayerAction dash, jump, attack, jumpAttack;
    readonly ImmutableArray<PlayerAction> skills;
    readonly NormalMove normalMove, skillMove;

    bool attackRises, jumpHeld;

    /// <summary>A dash runs; the attacks so far are one chain; the hero is in the slam that ends a jump attack.</summary>
    public bool isDash, isCombo, isLastAttack;
    /// <summary>Game times of the last dash and the last wish to attack.</summary>
    public double timeToDash = double.NegativeInfinity, timeLastAttack;
    /// <summary>The chain of attacks in use.</summary>
    public int indexAnimAttack;

    public InputHandler(PlayerController hero)
    {
        control = hero;
        mouse = new(hero);
        dash = new Dash(this);
        jump = new Jump(this);
        attack = hero.MakeAttack(this);
        jumpAttack = hero.MakeJumpAttack(this);
        normalMove = hero.MakeNormalMove(this);
        skillMove = hero.MakeSkillMove(this);
        skills = [.. skillNames.Select((_, i) => new UseSkill(this, i))];
    }

    public void Reset() => isDash = isCombo = isLastAttack = false;

    /// <summary>The next attack belongs to the same chain.</summary>
    public bool GoesOn => isCombo && Clock.Game < timeLastAttack + TimeLastCombo;

    public bool HearsPlayer => !control.isEnemy && !ModeManager.Instance.IsAutoMode;

    AutoPlayerController Auto => control.autoController;

    public float MoveInput => Wish(Auto.IsAuto ? Auto.MoveInput : 0);

    float Wish(float auto)
    {
        var asked = HearsPlayer ? Controls.Axis(Horizontal) : 0;
        if (asked != 0) return asked;
        return mouse.IsFar ? mouse.Side : auto;
    }

    public bool IsAttack =>
        Auto is { isAutoAttack: true, IsAttack: true } || HearsPlayer && !mouse.IsFar && AsksToStrike;

    /// <summary>An attack that was held on through the take-off waits until the hero stops rising.</summary>
    public bool IsAirAttack => IsAttack && !attackRises;

    public bool IsJump => Auto is { isAutoAttack: true, IsJump: true } || Asked(JumpActionName);

    /// <summary>The dash goes before the skills, and what the player asks for before the automatic play.</summary>
    public int SkillInput =>
        CanDash && Asked(DashActionName) ? DashInput
        : AskedSkill is not NoSkill and var skill ? skill
        : Auto.isAutoSkill || Auto.SkillInput == DashInput ? Auto.SkillInput
        : NoSkill;

    /// <summary>Each frame in which the hero can act.</summary>
    public void Listen()
    {
        if (control.inAir) LetSkillsWait();
        attackRises &= Controls.Held(AttackActionName) && !Controls.Pressed(AttackActionName) && control.Velocity.Y > 0;
        if (!jumpHeld || Controls.Held(JumpActionName)) return;
        jumpHeld = false;
        control.EndRise();
    }

    /// <summary>Runs the skill or dash that is asked for. Held on, it is tried again until it works.</summary>
    public void Update()
    {
        var asked = SkillInput;
        if (asked == DashInput) dash.Execute();
        else if ((uint)asked < skills.Length) skills[asked].Execute();
    }

    public void Attack() => Strike(attack);

    public void JumpAttack() => Strike(jumpAttack);

    /// <summary>During a swing a press only keeps the chain open; one before the end of a slam asks for the next blow.</summary>
    void Strike(PlayerAction blow)
    {
        var slams = control.isJumpAttackLand;
        if (!control.isAttack && !slams) TurnFor(AttackActionName);
        blow.Execute();
        if (HearsPlayer && !slams) Controls.Spend(AttackActionName);
    }

    public void Jump()
    {
        if (control.jumped) return;
        jump.Execute();
        if (!control.jumped || !HearsPlayer) return;
        heardFrom = Clock.Frame + 1;
        attackRises = Controls.Held(AttackActionName);
        jumpHeld = Controls.Held(JumpActionName);
    }

    public void Move(float way) => normalMove.Execute(way);
    public void MoveInSkill(float way) => skillMove.Execute(way);

    public bool CanDash => DashPause < 0 || control.statPlayer.doubleDash.CanDash;

    float DashPause => (float)(timeToDash + timeNextDash - Clock.Game);

    /// <summary>Shows the player how long he must wait for the next dash.</summary>
    public void ShowDashPause()
    {
        if (!control.isEnemy && DashPause > 0) ManagerModeBase.Instance?.SetCoolDownInputDash(DashPause);
    }

    /// <summary>Rebirths shorten the pause between dashes.</summary>
    public float timeNextDash
    {
        get
        {
            if (field > 0) return field;
            var saved = ObjectDataManager.Instance.rebirthData.GetShare(control.LevelRebirth, GodPassiveId.DashCooldown);
            field = timeToNextDash[control.id] * (1 - saved);
            return field;
        }
    }
}
