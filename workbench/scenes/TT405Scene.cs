/*
 * Names the tool and opens TT405Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT405Scene : ToolScene
{
    public override string Title => "Hears what is said, records it, and plays sounds";

    protected override void Build() => Open<TT405Stage>(Code);
}
