namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>Several short scripts side by side. A block goes to the nearest one, unless that runs.</summary>
public sealed class WhenController : ScriptController
{
    public IReadOnlyList<WhenScript> scripts = [];

    /// <summary>The first one: there the lecture lays blocks.</summary>
    public override PlavoCommandBlockContainer RootBlock => scripts[0].Line;

    protected override PlavoCodingScriptArea? AreaFor(PlavoCommandBlock block) =>
        scripts.MinBy(script => Vector3.DistanceSquared(script.Line.Node.Position, block.Node.Position)) is { Runs: false } nearest ? nearest.Line : null;
}
