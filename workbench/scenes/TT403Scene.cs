/*
 * Names the tool and opens TT403Stage under this scene's code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT403Scene : ToolScene
{
    public override string Title => "Follows a face";

    protected override void Build() => Open<TT403Stage>(Code);
}
