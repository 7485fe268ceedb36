namespace Game;

/// <summary>A stage on the map: a lamp beside the road, with its number and its stars.</summary>
public sealed class LevelMapSelect : Component
{
    const float FirstStone = 0.8f, NextStone = 0.14f, Burning = 1;

    public int mapId, stageId;
    public TypeLevelMap typeMap;
    public bool isUnlock;

    /// <summary>The last stage of its land: no road leads on from it.</summary>
    public bool isLastMap;

    public Label txtNameState = null!;
    public Picture sprBoss = null!;

    /// <summary>The sizes of the lamps: of a plain stage, a special one and a boss.</summary>
    public int plainSize = 98, specialSize = 116, bossSize = 150;

    /// <summary>The lamp's shine on the ground, and the hero's pin.</summary>
    public SceneObject light = null!, lbPoint = null!;
    public Picture hero = null!;

    /// <summary>The stones from here to the next stage, and their lit copies.</summary>
    public SceneObject? lineConnect, activeLine;

    /// <summary>Where the stage's name hangs.</summary>
    public Vector2 nameAt;

    public SceneObject Star = null!;
    public Picture[] starsSprite = [];

    bool isBoss, isSpecial;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>The campaign goes on here.</summary>
    bool IsHere => (mapId, stageId) == (Campaign.mapProcessing, Campaign.stageProcessing);

    public void UpdateInfo(TypeLevelMap difficulty, int mapId, int stageId, int stars, bool unlocked, bool isBoss, bool isSpecial)
    {
        typeMap = difficulty;
        this.mapId = mapId;
        this.stageId = stageId;
        isUnlock = unlocked;
        this.isBoss = isBoss;
        this.isSpecial = isSpecial;
        txtNameState.Text = StageNames.Number(mapId, stageId);
        SetNumStar(stars, difficulty);
        Get<Button>()!.On = unlocked || Hub.isTest;
        Get<TapArea>()!.Control = IsHere ? Controls.Confirm : "";
        Shine(unlocked);
        lineConnect?.On = !isLastMap;
        activeLine?.On = stars > 0;
    }

    public void SetNumStar(int stars, TypeLevelMap difficulty)
    {
        Star.On = stars > 0;
        for (var i = 0; i < starsSprite.Length; i++)
            starsSprite[i].Sprite = i < stars ? StageNames.StarOf(difficulty) : StageNames.MissedStar;
    }

    void Shine(bool on)
    {
        light.On = on;
        var (look, size) = isBoss ? ($"icon_boss{mapId + 1}{(on ? "_active" : "_deactive")}", bossSize)
            : isSpecial ? ("map_quai_dac_biet" + (on ? "" : "_dark"), specialSize)
            : ("clear_map" + (on ? "" : "_dark"), plainSize);
        sprBoss.Sprite = look;
        sprBoss.SetNativeSizeSprite(size, size);
        sprBoss.PinAsDrawn();
        CheckShowPoint(on);
    }

    void CheckShowPoint(bool on)
    {
        lbPoint.On = on && IsHere;
        hero.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
    }

    /// <summary>The light comes along the stones from the stage before, and the lamp begins to burn.</summary>
    public IEnumerator<Wait> LightUp(LevelMapSelect? before)
    {
        var stones = before?.activeLine?.Children ?? [];
        Shine(false);
        foreach (var stone in stones) stone.On = false;
        yield return Wait.RealSeconds(FirstStone);
        foreach (var stone in stones)
        {
            stone.On = true;
            yield return Wait.RealSeconds(NextStone);
        }
        Shine(true);
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.Unlock);
        Glide.Punch(sprBoss.Object, 0.35f, 0.6f);
        Glide.Punch(light, 1.2f, 0.6f);
        yield return Wait.RealSeconds(Burning);
    }

    /// <summary>Shows the lamp and the stones as they are once all is lit.</summary>
    public void StopLighting(LevelMapSelect? before)
    {
        foreach (var stone in before?.activeLine?.Children ?? []) stone.On = true;
        Shine(isUnlock);
    }

    public void ClickStart()
    {
        if (!isUnlock && !Hub.isTest) return;
        var difficulty = Campaign.GetLevelMapMaxPass(mapId, stageId);
        Menu.controlRequestMap?.RequestSelectMap(difficulty, mapId, stageId);
    }
}
