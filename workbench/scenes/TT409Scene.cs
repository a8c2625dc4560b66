/*
 * Names the tool and opens TT409Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT409Scene : ToolScene
{
    public override string Title => "Follows how somebody stands";

    protected override void Build() => Open<TT409Stage>(Code);
}
