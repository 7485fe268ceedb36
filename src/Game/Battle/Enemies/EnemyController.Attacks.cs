namespace Game;

/// <summary>The blows of a monster. Its AI says which, and is told when they are over.</summary>
public partial class EnemyController
{
    public TypeModeChar typeMode;
    /// <summary>The attacks of its two ways to fight.</summary>
    public RangeAttackEnemy[] list_a_attack = [], list_a_attack2 = [];
    /// <summary>What its steps can send out.</summary>
    public List<SceneObject> listObjSkill = [];

    /// <summary>The track of its blows.</summary>
    public int trackIndexAttack = Tracks.Acts;
    /// <summary>The running blow goes on until somebody ends it.</summary>
    public bool isLoopAnim;

    /// <summary>Told at the start of each blow, for monsters that do more.</summary>
    public readonly Notice<StepAttack> beginAttack = new();
    /// <summary>Told when a blow or a named clip is over.</summary>
    public Action? eventAttackFinish, eventAnimFinish;

    public RangeAttackEnemy[] Attacks => typeMode == TypeModeChar.Mode2 && list_a_attack2.Length > 0 ? list_a_attack2 : list_a_attack;

    /// <summary>Plays a step of one of its attacks as a blow.</summary>
    public void AttackTarget(int index, int istep, bool isLoop)
    {
        if (isAttack) return;
        var step = Attacks[index].stepAttack[istep];
        beginAttack.Send(step);
        SetSpeed(SpeedType.AttackSpeed, bonusSpeedAtk);
        ShowHitBox(!step.isSkillObject);
        isLoopAnim = isLoop;
        isAttack = !step.isSkillObject;
        if (step.isSkillObject) SendOut(step);
        else if (step.useChild) Partner?.AttackTarget(step.indexSkillChild, 0, false);
        PlayStep(step);
    }

    /// <summary>Any of its attacks, as one clip.</summary>
    public void AttackTarget()
    {
        if (!isAttack) PlayWhole(RandNumber.Random(0, Attacks.Length), bonusSpeed);
    }

    public void AttackTarget(int index)
    {
        if (!isAttack) PlayWhole(index, bonusSpeedAtk);
    }

    void PlayWhole(int index, float bonus)
    {
        isAttack = true;
        SetSpeed(SpeedType.AttackSpeed, bonus);
        skeletonController?.SetAnimation(Tracks.Acts, Attacks[index].nameAnim, false);
        PlayAudioAttackIndex(index);
    }

    /// <summary>Plays a step that is no blow by itself, such as a wait or a run.</summary>
    public void StepPlayAnim(int index, int istep, bool attack)
    {
        var step = Attacks[index].stepAttack[istep];
        isLoopAnim = step.loopAnim;
        if (attack) ShowHitBox(true);
        if (step.isSkillObject) SendOut(step);
        PlayStep(step);
    }

    void PlayStep(StepAttack step)
    {
        if (step.nameAnim != "") skeletonController?.SetAnimation(trackIndexAttack, step.nameAnim, isLoopAnim);
        soundController?.PlayAudioFileSpecial(step.anim_sound, step.loopAudio);
    }

    void SendOut(StepAttack step)
    {
        if ((uint)step.indexObjectSkill >= listObjSkill.Count) return;
        if (SmartPool.Spawn(listObjSkill[step.indexObjectSkill], Object.ScenePlace).Get<SkillObjectController>() is not { } skill) return;
        skill.characterController = this;
        skill.RunEvent();
    }

    public void PlayNameAnim(string nameAnim, bool attack, Sound? sound, bool loopAudio)
    {
        isLoopAnim = false;
        if (attack) ShowHitBox(true);
        skeletonController?.SetAnimation(Tracks.Named, nameAnim, false);
        soundController?.PlayAudioFileSpecial(sound, loopAudio);
    }

    /// <summary>Ends what a step has left running.</summary>
    public void ClearStepAnim()
    {
        if (isLoopAnim) ShowHitBox(false);
        isLoopAnim = false;
        skeletonController?.ClearTrack(trackIndexAttack);
    }

    public void ControlFinishAllSound() => soundController?.FinishAllSound();

    public void PlayAudioAttackIndex(int index) => soundController?.PlayAudioFileGeneral(Attacks[index].anim_sound, false);

    /// <summary>The clip of a blow has ended.</summary>
    public void CheckLoopSkeleton()
    {
        if (isLoopAnim) return;
        SetSpeed(SpeedType.DefaultSpeed, 0);
        isAttack = false;
        eventAttackFinish?.Invoke();
    }
}
