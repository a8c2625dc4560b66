/*
 * Names the tool and opens TT404Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT404Scene : ToolScene
{
    public override string Title => "Reads what is written";

    protected override void Build() => Open<TT404Stage>(Code);
}
