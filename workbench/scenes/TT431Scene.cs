/*
 * Opens PabboRoadTripEditor as a tool scene, using the inherited Open.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT431Scene : ToolScene
{
    public override string Title => "Draws a road with hills";

    protected override void Build() => Open<PabboRoadTripEditor>(Code);
}
