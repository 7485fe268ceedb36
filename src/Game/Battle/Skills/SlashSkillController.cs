/*
 * Runs a cast of a blade hero from the button to the clip or object that carries it out.
 * UseSkillIndex asks Castable, marks the hero busy with Begin, sets damage, sound and speed in
 * Strike, and then takes one of two ways. UseObject spawns something that does the work and frees
 * the hero at once. UseAnim plays one clip, or a start, a loop and a finish, and leaves it to the
 * base class to free him when the clips are over.
 */
using static Game.SkillTypeName;

namespace Game;

/// <summary>The skills of the heroes who fight with a blade. Their definitions say how each one plays.</summary>
public sealed class SlashSkillController : SkillController
{
    /// <summary>Seconds, at every level.</summary>
    const float ArmorTime = 8;

    /// <summary>
    /// Two closed ranges that rest on the numeric order of SkillTypeName: a member inserted inside
    /// one of them becomes playable here. For a kind outside both, Castable logs it and refuses the
    /// cast.
    /// </summary>
    protected override bool CanPlay(SkillTypeName type) =>
        type is >= SwordQuake and <= FireDragon or >= HammerStorm and <= LightningGodsRampage;

    public override void UseSkillIndex(int index)
    {
        if (Castable(index) is not { SkillBase: { } design } skill) return;
        // Must come before the rest: Begin sets the busy marks that UseObject takes away again. In
        // the other order the hero would stay locked.
        Begin(index, skill, design);
        Strike(skill, design);
        if (skill.TypeName == LightningArmor)
        {
            sk_SkillActiveSpikeArmor = new(skill.DataLevel);
            control.buffController.buffSpikeArmor?.Execute(ArmorTime, 0);
        }
        if (design.IsUseObj) UseObject(design);
        else UseAnim(design);
        CountUse(skill);
    }

    void Strike(SkillDataInGame skill, SkillActive design)
    {
        // The sum is split before the rebirth bonus is applied. Attack 300 and passive magic 60
        // with a ratio of 3 give 120, and a bonus of 0.1 makes it 132.
        control.attackMagic = AtCast((GetSkillDamage(skill) + GetPassiveMagicDamage()) / skill.DataLevel.RatioDivisionDamage);
        control.PlayActionSound(design.Audio);
        // Both open the hit box.
        control.SetSpeed(SpeedType.NormalSpeed, design.Speed);
        if (design.IsUseSpeed) control.SetSpeed(SpeedType.AttackSpeed, 0);
        isGhostSkill = design.IsUseGhost;
        if (isGhostSkill) control.StartGhost(design.GhostColor);
    }

    /// <summary>Something else does the work, and the hero is free at once.</summary>
    void UseObject(SkillActive design)
    {
        if ((uint)design.ObjectId < control.listObjectSkill.Count)
        {
            var sent = SmartPool.Spawn(control.listObjectSkill[design.ObjectId], control.Object.ScenePlace, control.Object.Turn);
            if (sent.Get<SkillObjectController>() is { } thing)
            {
                thing.characterController = control;
                thing.RunEvent();
            }
        }
        else Log.Error($"{design.TypeName} has no object {design.ObjectId}");
        // Release undoes isSkill, the ghost images and the speed set a moment ago, but leaves
        // isAttack alone, so that is cleared separately.
        Release();
        control.isAttack = false;
        // Only a gesture: the hero may run and strike meanwhile.
        if (design.NameAnimChar != "") control.skeletonController?.SetAnimation(Tracks.Pain, design.NameAnimChar, false);
    }

    void UseAnim(SkillActive design)
    {
        if (control.skeletonController is not { } skeleton) return;
        skeleton.ClearTrack(Tracks.Ground);
        skeleton.ClearTrack(Tracks.Acts);
        skeleton.SetAnimIdle();
        if (design.IsAnimChar)
        {
            // isSkillLoop is still false from Begin, so EndAnimation frees the hero when this clip
            // ends.
            skeleton.SetAnimation(Tracks.Acts, design.NameAnimChar, false);
            return;
        }
        // Keeps EndAnimation from freeing the hero when the start clip is over. Once the time set
        // below has passed, UpdateSkill calls EndLoop, which clears this and plays the finish.
        control.isSkillLoop = true;
        skeleton.SetAnimation(Tracks.Acts, design.NameAnimCharStart, false);
        skeleton.AddAnimation(Tracks.Acts, design.NameAnimCharLoop, true);
        // The same name that is the whole act in a skill of one clip is the finish in a looping
        // one.
        nameSkillFinish = design.NameAnimChar;
        timeSkillMoveTo = design.Time;
        timeCountSkill = Clock.Game;
    }

    /// <summary>The lightning armour strikes back at whoever touches it.</summary>
    public void SetActiveSpikeArmor(BaseCharacterController e)
    {
        // With physical damage 200, ValuePercent 0.5 and Value 30 the attacker takes 130. Pets are
        // spared.
        if (e.typePlayer != TypeCharacter.Pet && sk_SkillActiveSpikeArmor is { } armor)
            StrikeBack(e, control.stat.physicalDamage.GetFinal() * armor.ValuePercent + armor.Value);
    }
}
