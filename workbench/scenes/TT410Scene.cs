/*
 * Names the tool and opens TT410Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT410Scene : ToolScene
{
    public override string Title => "Shows any figure in any movement and skin";

    protected override void Build() => Open<TT410Stage>(Code);
}
