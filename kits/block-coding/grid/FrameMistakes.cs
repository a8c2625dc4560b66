namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>What a frame does may be misunderstood in three ways.</summary>
public static class FrameMistakes
{
    /// <summary>Whether several blocks come again together, and the child has given one of them a frame of its own.</summary>
    public static bool SplitsPart(this PlavoCodingStage stage) => stage.answer is [{ Inside.Count: > 1 }] && FramesOf(stage).Any(static frame => frame.Blocks.Count == 1);

    /// <summary>
    /// Whether the script begins with a frame that has only the first blocks of what comes again, and so starts over too soon: of "right, right, up" many see the
    /// long straight part.
    /// </summary>
    public static bool StartsOverTooSoon(this PlavoCodingStage stage) => stage.answer is [{ Inside: { Count: > 2 } part }]
        && stage.codingController.RootBlock.Blocks.FirstOrDefault() is PlavoCommandBlockContainer { Blocks: { Count: > 1 } begun }
        && begun.Count < part.Count
        && begun.Zip(part).All(static pair => pair.First.Command.Equals(pair.Second.Command));

    /// <summary>Whether one frame was to do first the one block so often, and then the other.</summary>
    public static bool MixesParts(this PlavoCodingStage stage) => stage.answer.Count > 1 && stage.answer.Any(static step => step.Inside.Count == 1)
        && FramesOf(stage).Any(static frame => frame.Blocks.DistinctBy(static block => block.Command).Count() > 1);

    /// <summary>The key that says so of a way that has failed.</summary>
    public static string? FrameMistake(this TileWalkStage stage, WalkFault fault) => fault switch
    {
        _ when stage.StartsOverTooSoon() => Coding_SoundKey.PartInFrame,
        WalkFault.MissedTurn when stage.SplitsPart() => Coding_SoundKey.PartInFrame,
        WalkFault.TurnedTooEarly when stage.MixesParts() => Coding_SoundKey.ArrowsTakeTurns,
        _ => null,
    };

    private static IEnumerable<PlavoCommandBlockContainer> FramesOf(PlavoCodingStage stage) => stage.codingController.RootBlock.Blocks.OfType<PlavoCommandBlockContainer>();
}
