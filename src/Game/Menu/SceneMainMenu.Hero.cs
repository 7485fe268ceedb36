namespace Game;

/// <summary>The hero stands in the menu, with his companion.</summary>
public sealed partial class SceneMainMenu
{
    /// <summary>A companion's size beside a hero of size 1.</summary>
    const float PetSize = 0.2f;
    static readonly Vector3 PetArrival = new(-7, 2.5f, 0), AboveSword = new(1.3f, 1.3f, -1);

    /// <summary>
    /// Seconds of the hero's fall from the sky that are skipped: so near the camera, the edge of the screen would cut off his head.
    /// </summary>
    const float Fall = 0.15f;

    MainMenuController? _mainMenuController;
    SceneObject? _petSupportObj;

    public MainMenuController mainMenuController => _mainMenuController ??= MainMenuController.Instance;
    public SceneObject? PetSupportObj => _petSupportObj;

    void InitPlayer()
    {
        controlsUI.CaculatePosShowPlayer();
        if (mainMenuController.MyController is not { } hero) return;
        hero.Object.Place = controlsUI.posShowPlayer.ScenePlace;
        hero.Object.On = true;
        hero.isPlaying = false;
        hero.Velocity = default;
        hero.ShowPlayer();
        hero.skeletonAnimation?.Advance(Fall);
        ShowPetSupport(Hub.currentDataPlayer?.activePetSupportId ?? 0);
    }

    /// <summary>0 sends the present one away.</summary>
    public void ShowPetSupport(int idPet)
    {
        _petSupportObj?.Destroy();
        _petSupportObj = idPet > 0 && ObjectDataManager.Instance.GetPetSupportPrefab(idPet) is { } pet
            ? SceneObject.Make(pet, null, copy => (copy.Place, copy.Scale) = (PetArrival, new(PetSize * mainMenuController.size)))
            : null;
        if (_petSupportObj?.Get<PetSupportController>() is not { } companion) return;
        companion.SetOwner(mainMenuController.MyController?.heart ?? controlsUI.posShowPlayer);
        companion.SetOffset(AboveSword.X, AboveSword.Y, AboveSword.Z);
    }

    protected override void OnFrame(float dt)
    {
        if (_mainMenuController is { isCreatePlayer: true, MyController: { } hero }) hero.UpdateCharacter(dt);
    }
}
