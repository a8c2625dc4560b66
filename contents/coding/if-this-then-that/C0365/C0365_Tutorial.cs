namespace Tovana.Contents.Coding.C0365;

/// <summary>The submarine opens a sea anemone with its light, and picks up rubbish.</summary>
public sealed class C0365_Tutorial : ToolsStage
{
    protected override Task Work(WayThing thing) => Task.WhenAll(((Submarine)way.vehicle).Work((C0365CommandType)thing.Needs.Tool, Visit), thing.Yield(Visit));
}
