/*
 * Searches the scenes anew at each read; the result may be null.
 */
namespace Game;

public partial class GameManager
{
    public SceneMainMenu? sceneMainMenu => Scenes.Find<SceneMainMenu>();
}
