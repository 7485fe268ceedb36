/*
 * Builds the campaign, raid and trial scenes, which differ in their rules, loot and what lies over
 * the field. Each goes through Road, which makes the battle screen and passes everything to
 * BattleScene.Build. That call also sets the battle's controlUI, so additions to the screen must
 * come after Road.
 */
namespace Content;

/// <summary>The scenes of battles along a road. The stage says which land it is.</summary>
static class CampaignBattle
{
    [Template("Scenes/gameplayPVEMode")]
    static SceneObject Campaign()
    {
        var next = Lessons.Next(out var lesson);
        var battle = new ManagerPVEMode { tutorialWinGame = lesson };
        var scene = Road("Campaign", battle, new StageLoot(), next);
        // FoeLine makes the plate and its line together; the component needs both, and sits on the
        // object that holds the plate.
        var meetings = new FirstMeetings();
        meetings.plate = BattleScreen.FoeLine(out meetings.line);
        battle.controlUI!.fight.Add(new SceneObject("First meetings", meetings.plate).With(meetings));
        return scene;
    }

    [Template("Scenes/gameplayRaidMode")]
    static SceneObject Raid()
    {
        var battle = new ManagerRaidMode();
        var scene = Road("Raid", battle, new FieldLoot());
        // The cast relies on Road's screen being a ControlUIPVE.
        RaidSigns.Add((ControlUIPVE)battle.controlUI!);
        return scene;
    }

    /// <summary>The battle with a hero on trial, and the very first battle.</summary>
    [Template("Scenes/gameplayHeroTryingMode")]
    static SceneObject Trial()
    {
        // It starts with no opacity on an object that is off. The battle keeps the picture itself,
        // to change it later.
        var night = new Picture { Image = Image.White, Colour = Colour.Of(0x0b0a24, 0) };
        var cover = new SceneObject("Night") { DrawLayer = DrawLayer.Front, On = false }
            .With(night, new Anchor { ToScreen = true, Stretch = Vector2.One });
        var keys = Lessons.Keys(out var lesson);
        return Road("Trial",
            new ManagerHeroTryingMode { effectTryHeroTutorial = night, tutorialFirstGameGameplay = lesson },
            new FieldLoot(),
            cover,
            keys);
    }

    /// <summary>
    /// The screen stands first in the list because its out variables are used by the arguments
    /// after it.
    /// </summary>
    static SceneObject Road(string name, ManagerRoadMode battle, FieldLoot loot, params ReadOnlySpan<SceneObject> over) =>
        BattleScene.Build(name, battle, loot, [], [BattleScreen.Build(out var screen, out var controls), .. over], screen, controls);
}
