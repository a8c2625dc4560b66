/*
 * Names the tool and opens TT411Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT411Scene : ToolScene
{
    public override string Title => "Lists what a lecture loads, and calls what loads it";

    protected override void Build() => Open<TT411Stage>(Code);
}
