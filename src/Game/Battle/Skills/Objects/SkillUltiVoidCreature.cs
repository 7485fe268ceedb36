namespace Game;

/// <summary>Dresses the void creature to suit its hero's costume, and opens an eye far ahead of it.</summary>
public class SkillUltiVoidCreature : Component
{
    const string Golden = "skin_god";
    const float Ahead = 4;

    public PetController petController = null!;
    /// <summary>The mark at which the eye opens.</summary>
    public string e_EffectAttackD = "";
    public SceneObject effectAtackD = null!;

    protected override void OnCreated()
    {
        petController.beginLife.Add(Dress);
        petController.skeletonAnimation!.Marked.Add(this, OpenEye);
    }

    string Skin => petController.playerController is MageController { IsSkinGod: true } ? Golden : "";

    void Dress() => petController.skeletonAnimation!.Skin = Skin;

    void OpenEye(TrackEntry entry, string mark)
    {
        if (mark != e_EffectAttackD) return;
        var way = petController.Object.Mirrored ? -Ahead : Ahead;
        var eye = SmartPool.Spawn(effectAtackD, petController.Object.ScenePlace + new Vector3(way, 0, 0), petController.Object.SceneTurn);
        eye.Below<DamageController>()!.characterController = petController;
        var figure = eye.Get<Figure>()!;
        figure.Restart();
        figure.Skin = Skin;
    }
}
