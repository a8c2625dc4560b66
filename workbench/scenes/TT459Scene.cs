/*
 * Opens TT459Stage, which stands in for the page around a lecture.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT459Scene : ToolScene
{
    public override string Title => "Opens a lecture as a web page does";

    protected override void Build() => Open<TT459Stage>(Code);
}
