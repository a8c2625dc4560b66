/*
 * Starts TT402Entry with TT402Stage, by way of OpenWithoutStages.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT402Scene : ToolScene
{
    public override string Title => "Plays any film, and tries the buttons over it";

    protected override void Build() => OpenWithoutStages<TT402Entry, TT402Stage>(Code);
}
