namespace Game;

/// <summary>Turns what a god's clips tell into what happens in the battle.</summary>
public class PetSkeletonController(PetController pet, Figure figure, PetSkeletonView view) : SkeletonController(pet, figure)
{
    public readonly PetSkeletonView View = view;

    public static PetSkeletonController? GetPet(PetController pet) =>
        pet.skeletonAnimation is { } figure && pet.Get<PetSkeletonView>() is { } view ? new(pet, figure, view) : null;

    public int RandomIndexAttack() => View.list_a_attack.Length > 0 ? RandNumber.Random(0, View.list_a_attack.Length) : 0;

    public RangeAttackEnemy? GetAttack(int index) => (uint)index < View.list_a_attack.Length ? View.list_a_attack[index] : null;

    protected override void CompleteAnimation(TrackEntry entry)
    {
        switch (entry.Track)
        {
            case Tracks.Ground: return;
            case Tracks.Death:
                pet.SetDeactive();
                return;
            case Tracks.Acts: pet.EndAttack(); break;
            case Tracks.Arrival: pet.isFinishShowTime = true; break;
        }
        if (!entry.Loop && !entry.Followed) skeletonAnimation.Clear(entry);
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark == View.e_setPos) pet.FollowBody();
    }
}

/// <summary>The names of a god's clips and marks, and its attacks.</summary>
public class PetSkeletonView : Component
{
    public RangeAttackEnemy[] list_a_attack = [];
    /// <summary>How it comes.</summary>
    public string a_start = "";
    /// <summary>At this mark it stays where the clip has carried it.</summary>
    public string e_setPos = "";
}
