namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>A single free script.</summary>
public sealed class PlavoCodingController : ScriptController
{
    public PlavoCodingScriptArea scriptArea = null!;

    public override PlavoCommandBlockContainer RootBlock => scriptArea;

    protected override PlavoCodingScriptArea? AreaFor(PlavoCommandBlock block) => scriptArea;
}
