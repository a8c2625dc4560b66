/*
 * Starts TT401Entry with a plain ToolStage, by way of OpenWithoutStages.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT401Scene : ToolScene
{
    public override string Title => "Lights marks, celebrates, and ends, without a lecture";

    protected override void Build() => OpenWithoutStages<TT401Entry, ToolStage>(Code);
}
