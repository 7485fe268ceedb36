namespace Game;

/// <summary>Dresses the god of war to suit his hero's costume.</summary>
public class SkillUltiGodOfWar : Component
{
    const int ClockworkKing = 2;
    const string Clockwork = "skin_hitech";

    public PetController petController = null!;

    protected override void OnCreated() => petController.beginLife.Add(Dress);

    void Dress() =>
        petController.skeletonAnimation!.Skin = petController.playerController?.SkinController?.SkinId == ClockworkKing ? Clockwork : "";
}
