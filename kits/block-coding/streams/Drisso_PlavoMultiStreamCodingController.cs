namespace Tovana.Modules.Common.Wendo.Lecture.Coding;

/// <summary>Several scripts side by side. A block goes to the nearest one that isn't locked.</summary>
public sealed class Drisso_PlavoMultiStreamCodingController : ScriptController
{
    public IReadOnlyList<PlavoCodingScriptArea> scriptAreas = [];

    /// <summary>What is seen over a locked script. Without these none is ever locked.</summary>
    public IReadOnlyList<Node> streamLockImages = [];

    /// <summary>Which script is being worked on: the one that the play button runs.</summary>
    public int Stream { get; set; }

    public override PlavoCommandBlockContainer RootBlock => scriptAreas[Stream];

    protected override IEnumerable<PlavoCommandBlockContainer> Lines => scriptAreas;

    public IEnumerable<PlavoCommandBlock> GetBlocks(int streamIndex) => scriptAreas[streamIndex].AllBlocks;

    /// <summary>A locked script takes no block, and gives none.</summary>
    public void SetLockStream(int streamIndex, bool val)
    {
        if (streamIndex >= streamLockImages.Count)
            return;
        streamLockImages[streamIndex].IsSwitchedOn = val;
        foreach (var block in GetBlocks(streamIndex))
            block.IsHeldBack = val;
    }

    public bool IsLockStream(int streamIndex) => streamIndex < streamLockImages.Count && streamLockImages[streamIndex].IsSwitchedOn;

    protected override PlavoCodingScriptArea? AreaFor(PlavoCommandBlock block) => Enumerable.Range(0, scriptAreas.Count)
        .Where(stream => !IsLockStream(stream)).Select(stream => scriptAreas[stream])
        .MinBy(area => Vector3.DistanceSquared(area.Node.Position, block.Node.Position));
}
