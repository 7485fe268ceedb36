/*
 * Links the archer's clips to her shots, her sounds and the slide combo. Marks go to ShootEvent
 * and PlayMark after the base class has seen them. The slide runs on a track that the base class
 * doesn't know, so its end is handled here: the slide clip leads to the leap, and the leap's end
 * releases the skill.
 */
namespace Game;

public class ArcherSkeletonView : PlayerSkeletonView
{
    /// <summary>The slide, and the leap that ends it.</summary>
    public string a_slide_land = "", a_slide_air = "";
}

/// <summary>Lets the marks of her clips shoot.</summary>
public class ArcherSkeletonController : PlayerSkeletonController
{
    /// <summary>
    /// Above the other tracks used for her, so the slide covers them.
    /// </summary>
    const int Slide = 5;

    readonly ArcherController archer;
    readonly ArcherSkeletonView view;

    public ArcherSkeletonController(ArcherController hero, Figure figure, ArcherSkeletonView view) : base(hero, figure, view) =>
        (archer, this.view) = (hero, view);

    public void SetAnimSlide() => SetAnimation(Slide, view.a_slide_land, false);
    public void SetAnimSlideEnd() => SetAnimation(Slide, view.a_slide_air, false);
    public bool IsSliding => skeletonAnimation.Current(Slide).Clip == view.a_slide_land;
    public void ClearSlide() => ClearTrack(Slide);

    protected override void CompleteAnimation(TrackEntry entry)
    {
        base.CompleteAnimation(entry);
        // Comes after the base call, in which the skillController may still deal with the finished
        // clip.
        if (entry.Track == Tracks.Acts && !entry.Loop) archer.typeShoot = ArcherSkillType.Normal;
        if (entry.Track != Slide) return;
        // PlaySkillSlideComboEnd puts the leap on this same track, and its completion comes back
        // to the branch below. If the skill has ended by then, there is nothing left to release.
        if (entry.Clip == view.a_slide_land) archer.PlaySkillSlideComboEnd();
        else if (player.isSkill)
        {
            player.isAttack = false;
            player.skillController.Release();
            player.UpdateAnimJumpAfterFixedUpdate();
        }
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        base.HandleEvent(entry, mark);
        // In the menu she only shows how.
        if (ManagerModeBase.Instance != null) archer.ShootEvent(entry.Clip, mark);
        archer.archerSoundController?.PlayMark(mark, entry.Clip);
    }
}
