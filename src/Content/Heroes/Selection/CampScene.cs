/*
 * Builds the selection scene: both windows share one SelectCharacterManager, which also holds the
 * lesson and the loading control taken from the cover; the cover is listed last so that it can lie
 * over the windows.
 */
namespace Content;

static class CampScene
{
    [Template("Scenes/SelectCharacter")]
    static SceneObject SelectCharacter()
    {
        var data = new SelectCharacterData { dataPlayer = new DataIndex() };
        var camp = new SelectCharacterManager();
        var cover = LoadingScreen.Cover();
        camp.loading = cover.Get<ControlUILoading>()!;
        camp.selectWindow = SelectWindow.Build(data, camp);
        camp.createWindow = CreateWindow.Build(camp);
        return Stage.Build("SelectCharacter",
            [Backdrops.Camp(DuskRoad.Ground), DuskRoad.Fireflies()],
            [camp.selectWindow, camp.createWindow, Lessons.Hero(out camp.tutorialSelectCharacter), cover]).With(data.dataPlayer, data, camp);
    }
}
