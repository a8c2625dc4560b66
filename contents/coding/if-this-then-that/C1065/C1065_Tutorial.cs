namespace Tovana.Contents.Coding.C1065;

/// <summary>The digger digs soil away, and breaks a rock.</summary>
public sealed class C1065_Tutorial : ToolsStage
{
    protected override float Reach => C1065Scene.Reach;

    protected override Task Work(WayThing thing)
    {
        ((Digger)way.vehicle).Work((C1065CommandType)thing.Needs.Tool);
        return thing.Yield(Visit);
    }
}
