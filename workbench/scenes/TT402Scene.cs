namespace Tovana.SchoolDebug.Scenes;

public sealed class TT402Scene : ToolScene
{
    public override string Title => "Plays any film";

    protected override void Build() => Open<TT402Stage>(Code);
}
