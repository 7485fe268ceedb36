namespace Content;

/// <summary>The scene of the campaign's battles. Its land comes from the stage.</summary>
static class CampaignBattle
{
    [Template("Scenes/gameplayPVEMode")]
    static SceneObject Scene()
    {
        var scene = Stage.Build("Campaign", [], [BattleScreen.Build(out var screen, out var controls)], Land.Eye());
        scene.Child("Main Camera")!.With(new ManagerStateCamera());
        return scene.With(new ManagerPVEMode
        {
            controlUI = screen, inputControlUI = controls,
            objHp = Thing("HitNumber"), objCoin = Thing("Coin"), objEventCoin = Thing("EventCoin"), objSoul = Thing("Soul"), objAccessory = Thing("Accessory"),
            objDropHPB = Thing("PotionHealth"), objDropDefB = Thing("PotionDefence"), objDropSpeedB = Thing("PotionSpeed"), objDropAtkB = Thing("PotionAttack"),
        });
    }

    static SceneObject? Thing(string name) => Assets.Get<SceneObject>("Battle/" + name);
}
