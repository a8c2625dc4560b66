namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Where the child builds its script: in a free line, or in slots.</summary>
public interface ICodingController
{
    /// <summary>A block has found its place in the script.</summary>
    event Action<PlavoCommandBlock>? OnBlockAddToScript;

    /// <summary>The child takes a block out of the script.</summary>
    event Action<PlavoCommandBlock>? OnBlockRemoveFromScript;

    /// <summary>A new block lies in the palette.</summary>
    event Action<PlavoCommandBlock>? OnBlockCreate;

    /// <summary>A block goes away. It is still there to be seen.</summary>
    event Action<PlavoCommandBlock>? OnBlockDestroy;

    /// <summary>What holds the script.</summary>
    PlavoCommandBlockContainer RootBlock { get; }

    /// <summary>Whether nothing is missing any more, so that the script can run.</summary>
    bool IsReady { get; }

    /// <summary>Whether no block can be taken.</summary>
    bool IsLocked { get; set; }

    /// <summary>The palette.</summary>
    PlavoCommandBlockPanel BlockPanel { get; }

    /// <summary>Where a block is let go to lie in a line at this number.</summary>
    Vector3 PlaceFor(PlavoCommandBlockContainer line, int index, PlavoCommandBlock block);

    /// <summary>Lays blocks into the script that the child can't take.</summary>
    void Give(params IReadOnlyList<ScriptStep> steps);

    /// <summary>Takes blocks away for good. Those that were given stay, with what was chosen for them at first.</summary>
    void DestroyBlocks(params IReadOnlyList<PlavoCommandBlock> blocks);

    /// <summary>Empties the script, but for what was given.</summary>
    void DestroyAllBlock();
}
