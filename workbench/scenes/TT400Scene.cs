/*
 * Names the tool and opens TT400Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT400Scene : ToolScene
{
    public override string Title => "The panel, and all scenes of the workbench";

    protected override void Build() => Open<TT400Stage>(Code);
}
