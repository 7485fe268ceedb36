namespace Game;

/// <summary>Something of the mage that appears at a mark of her clips.</summary>
public sealed class MageMark
{
    public string mark = "";
    /// <summary>A spell, or only a light.</summary>
    public SceneObject thing = null!;
    public SceneObject pos = null!;
}

/// <summary>The hero whose spirits work without her. The marks of her clips say what she sends, and from where.</summary>
public partial class MageController : PlayerController
{
    public const int idSkinGod = 7;
    const int Stars = 10;

    public SceneObject mageBullet = null!;
    /// <summary>The marks at which a star leaves, and from where.</summary>
    public List<DataPosEventShot> dataPosEventShots = [];
    /// <summary>Lights that go along with her, and spells that don't.</summary>
    public List<MageMark> attackEffects = [], spells = [];

    public MageSkillController mageSkills => (MageSkillController)skillController;

    public bool IsSkinGod => SkinController?.SkinId == idSkinGod;

    protected internal override SkillController MakeSkills() => new MageSkillController();

    protected override void OnStarted()
    {
        base.OnStarted();
        skeletonAnimation!.Marked.Add(this, HandleEvent);
        SmartPool.Preload(mageBullet, Stars);
    }

    protected override void PlayEffectWhenShowHero()
    {
        if (effectStart != null && !UtilityGame.IsLoadedSceneMainMenu())
            SetSkin(SmartPool.Spawn(effectStart, Object.ScenePlace with { Z = 0 }, Object.SceneTurn), this);
    }

    void HandleEvent(TrackEntry entry, string mark)
    {
        foreach (var light in attackEffects)
            if (light.mark == mark)
            {
                Show(light).MoveTo(light.pos);
                return;
            }
        // In the menu she only shows how.
        if (ManagerModeBase.Instance == null) return;
        foreach (var spell in spells)
            if (spell.mark == mark)
            {
                Show(spell).Get<MageSpell>()!.Init(this);
                return;
            }
        foreach (var shot in dataPosEventShots)
            if (shot.e_shot == mark)
            {
                Shoot(shot.pos);
                return;
            }
    }

    SceneObject Show(MageMark at)
    {
        var thing = SmartPool.Spawn(at.thing, at.pos.ScenePlace, Object.SceneTurn);
        SetSkin(thing, this);
        return thing;
    }

    /// <summary>Gives a spell the look of the mage who casts it.</summary>
    public static void SetSkin(SceneObject thing, MageController mage) => thing.Get<SpellLook>()?.Wear(mage.IsSkinGod);
}
