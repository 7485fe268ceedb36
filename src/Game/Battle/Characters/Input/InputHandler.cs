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

    /// <summary>Frames in which a jump, a dash or a skill waits for its moment; and for the end of a blow, a dash or a skill.</summary>
    const int Patience = 10, Memory = 60;
    /// <summary>Frames in which a blow does: whoever strikes in the middle of a dash means the end of it.</summary>
    const int DashLength = 20;
    /// <summary>Frames from such an end until the hero can act again.</summary>
    const int Recovery = 2;

    internal static readonly ImmutableArray<string> skillNames = [SkillFirst, SkillSecond, SkillThird, SkillFourth];
    static readonly ImmutableArray<string> patientActions = [JumpActionName, DashActionName, .. skillNames];

    /// <summary>Seconds between two dashes, by hero id.</summary>
    public static readonly ImmutableArray<float> timeToNextDash = [3, 4, 2, 2.5f, 3, 3];

    public readonly PlayerController control;
    public readonly MouseLead mouse;
    readonly PlayerAction dash, jump, attack, jumpAttack;
    readonly ImmutableArray<PlayerAction> skills;
    readonly NormalMove normalMove, skillMove;

    /// <summary>What was asked for while the hero had his hands full; what is due now that he hasn't.</summary>
    string waiting = "", due = "";
    /// <summary>Frames: the last in which he had, the one of that wish, and the last in the air.</summary>
    long busySeen, askedAt, flownAt;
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

    static bool AsksToStrike => Controls.Held(AttackActionName) || Controls.Asked(AttackActionName, DashLength);

    /// <summary>An attack that was held on through the take-off waits until the hero stops rising.</summary>
    public bool IsAirAttack => IsAttack && !attackRises;

    public bool IsJump => Auto is { isAutoAttack: true, IsJump: true } || Asked(JumpActionName);

    /// <summary>The dash goes before the skills, and what the player asks for before the automatic play.</summary>
    public int SkillInput
    {
        get
        {
            if (Asked(DashActionName)) return DashInput;
            // One that needs the ground waits for it.
            var patience = Clock.Frame - flownAt <= Recovery ? Memory : Patience;
            for (var i = 0; i < skillNames.Length; i++)
                if (Asked(skillNames[i], patience)) return i;
            return Auto.isAutoSkill || Auto.SkillInput == DashInput ? Auto.SkillInput : NoSkill;
        }
    }

    bool Asked(string action, int patience = Patience) => HearsPlayer && (due == action || Controls.Asked(action, patience));

    /// <summary>A fresh press goes before an attack that is held on.</summary>
    public bool JumpsFirst =>
        HearsPlayer && (due == JumpActionName || Controls.Pressed(JumpActionName) && !Controls.Pressed(AttackActionName));

    /// <summary>Each frame of a blow, a dash or a skill: the jump, the dash or the skill asked for meanwhile comes right after it.</summary>
    public void Remember()
    {
        TurnLate();
        busySeen = Clock.Frame;
        foreach (var action in patientActions)
            if (Controls.Pressed(action)) (waiting, askedAt) = (action, Clock.Frame);
    }

    /// <summary>Each other frame.</summary>
    public void Listen()
    {
        due = "";
        if (control.inAir) flownAt = Clock.Frame;
        attackRises &= Controls.Held(AttackActionName) && !Controls.Pressed(AttackActionName) && control.Velocity.Y > 0;
        if (jumpHeld && !Controls.Held(JumpActionName))
        {
            jumpHeld = false;
            control.EndRise();
        }
        if (control.isAttack)
        {
            Remember();
            return;
        }
        if (Clock.Frame - busySeen <= Recovery && Clock.Frame - askedAt <= Memory) due = waiting;
        waiting = "";
    }

    /// <summary>Runs the skill or dash that is asked for. Held on, it is tried again until it works.</summary>
    public void Update()
    {
        var asked = SkillInput;
        if (asked == DashInput) dash.Execute();
        else if ((uint)asked < skills.Length) skills[asked].Execute();
    }

    public void Attack()
    {
        if (!control.isAttack && mouse.Side != 0) control.FlipPlayer(mouse.Side < 0);
        else if (!control.isAttack) TurnFor(AttackActionName);
        attack.Execute();
        // During a swing a press only keeps the chain open.
        if (HearsPlayer && !isLastAttack) Controls.Spend(AttackActionName);
    }

    public void JumpAttack()
    {
        var begins = control is { isAttack: false, isJumpAttackLand: false };
        if (begins) TurnFor(AttackActionName);
        jumpAttack.Execute();
        if (begins && HearsPlayer) Controls.Spend(AttackActionName);
    }

    public void Jump()
    {
        if (control.jumped) return;
        jump.Execute();
        attackRises = control.jumped && HearsPlayer && Controls.Held(AttackActionName);
        jumpHeld = control.jumped && HearsPlayer && Controls.Held(JumpActionName);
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
