/*
 * Builds the main menu and, as a template of its own, the road with its layers shifted. Scene
 * creates the controllers, and Face hangs their labels and buttons on the hub it is given. Face
 * also attaches a Room that holds the signs, the doors, the lamp and the yard. The pumpkin and
 * winter dress work on that Room, so Face must run before them. Stage.Build then joins the world,
 * the bars and the camera.
 */
using static Content.Kit;

namespace Content;

/// <summary>The main menu: the hero on the road, the signs that lead on, and bars at the edges.</summary>
static class MainMenu
{
    /// <summary>How far the castle lies down the road, in pixels of its picture.</summary>
    const float Ahead = 640;

    [Template("Scenes/mainMenu")]
    static SceneObject Scene()
    {
        var cover = LoadingScreen.Cover();
        var hub = new ControlUIMainMenu
        {
            controllerPanel = new(),
            controlUILoading = cover.Get<ControlUILoading>()!,
            controlUIBg = new() { season = new("Season") },
            posShowPlayer = new("Hero's place"),
        };
        // The menu and the controller panel share one ControlResource, through the chained
        // assignment.
        var menu = new SceneMainMenu
        {
            controlsUI = hub,
            controlsTimes = new(),
            controlResource = hub.controllerPanel.controlResource = new(),
            controlNotification = new(),
            loginGameServices = new(),
        };
        menu.face = Face(hub);
        var room = menu.face.Get<Room>()!;
        menu.uiHalloweenControl = PumpkinDress.Build(room);
        menu.uiNoelControl = WinterDress.Build(hub.controlUIBg.season, room);
        var camera = hub.cameraMain = new Camera();
        // The yard stands in the world and not under the face, though the Room of the face
        // switches it. The ground's box is 2 high and lies 1 below Road, so with the box centred
        // on its object the upper edge is at Road.
        SceneObject[] world =
        [
            new SceneObject("Backdrop", hub.controlUIBg.season).With(hub.controlUIBg), room.yard, hub.posShowPlayer, DuskRoad.Fireflies(),
            new SceneObject("Ground") { Tag = "ground", Layer = "Ground" }.At(0, Road - 1).With(new BoxShape { Size = new(80, 2) }),
        ];
        var lessons = Lessons.OfMenu();
        menu.lessons = [.. lessons.AllBelow<MenuLesson>()];
        menu.face.On = false;
        return Stage.Build("mainMenu", world,
            [Curtain.Build(), menu.face, new SceneObject("Windows").With(hub, hub.controllerPanel), lessons, Ripple.Build(), cover],
            camera)
            .With(menu.controlsTimes, menu.controlResource, menu.controlNotification, menu.loginGameServices,
                new MainMenuController { size = Room.AloneSize },
                menu.uiHalloweenControl, menu.uiNoelControl, menu);
    }

    [Template("Map/BG/Bg1")]
    static SceneObject Backdrop()
    {
        var road = DuskRoad.Build();
        // Offset.X is a share of the picture's width, so the pixels are divided by it: 640 on a
        // picture 1280 wide gives 0.5. Layers that are switched off are shifted too.
        foreach (var layer in road.AllBelow<Backdrop>(hidden: true)) layer.Offset.X = Ahead / layer.Atlas!.Regions[0].Size.X;
        return road;
    }

    /// <summary>Where feet stand, in the midst of the road.</summary>
    const float Road = DuskRoad.Ground + 0.1f;

    static SceneObject Face(ControlUIMainMenu hub)
    {
        var (ways, top) = (hub.controlUIBottom = new(), hub.controlUITop = new());
        var home = new SceneObject("Home",
            Signpost.Build(ways, out var lamp).At(232, 0),
            SideBars.Left(hub.controlPanelLeft = new(), top),
            SideBars.Right(hub.controlPanelRight = new())).Fades();
        var doors = Doors.Build(ways).With(ways);
        var face = new SceneObject("Menu", home,
            PlayerPanel.Build(hub.controlUIPlayer = new()),
            Cheats.InMenu(),
            Purses.Build(top),
            hub.objLoading = Notices.Runner(64).AtScreen(0.5f, 1, -200, -42),
            doors);
        hub.objLoading.On = false;
        return face.ScreenLedByKeys("camp").With(new Room { home = home, doors = doors, lamp = lamp, yard = new SceneObject("Yard").Fades() });
    }
}
