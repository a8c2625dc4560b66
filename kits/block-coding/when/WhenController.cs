namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>Several short scripts side by side. A block goes to the nearest one, unless that runs.</summary>
public sealed class WhenController : ScriptController
{
    public IReadOnlyList<WhenScript> scripts = [];

    /// <summary>The first one: there the lecture lays blocks.</summary>
    public override PlavoCommandBlockContainer RootBlock => scripts[0].Line;

    protected override IEnumerable<PlavoCommandBlockContainer> Lines => scripts.Select(static script => script.Line);

    /// <summary>In a script for one block, a new one takes the place of the other, unless that does what its button means: then the new one is gone.</summary>
    protected override bool Lay(PlavoCommandBlock block)
    {
        if (AreaFor(block) is { room: 1, Blocks: [{ IsGiven: false } before] } line)
        {
            var stays = before.Command.Equals(scripts.First(script => script.Line == line).Event);
            line.Remove(before);
            var isMeant = line.GapFor(block) is not null;
            if (stays || !isMeant)
                line.Insert(0, before);
            if (isMeant)
                Replace(stays ? block : before);
            if (stays)
                return isMeant;
        }
        return base.Lay(block);
    }

    protected override PlavoCodingScriptArea? AreaFor(PlavoCommandBlock block) =>
        scripts.MinBy(script => Vector3.DistanceSquared(script.Line.Node.Position, block.Node.Position)) is { Runs: false } nearest ? nearest.Line : null;
}
