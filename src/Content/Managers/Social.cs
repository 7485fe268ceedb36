/*
 * Provides templates for the three social managers, FBManager and FacebookManager being separate
 * components with their own paths.
 */
namespace Content;

static class Social
{
    [Template("Managers/FBManager")]
    static SceneObject FBManager() => Service.Of<FBManager>();

    [Template("Managers/SocialManager")]
    static SceneObject SocialManager() => Service.Of<SocialManager>();

    [Template("Managers/FacebookManager")]
    static SceneObject FacebookManager() => Service.Of<FacebookManager>();
}
