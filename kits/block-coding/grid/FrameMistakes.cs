namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>What a frame does may be misunderstood in two ways.</summary>
public static class FrameMistakes
{
    /// <summary>Whether several blocks come again together, and the child has given one of them a frame of its own.</summary>
    public static bool SplitsPart(this PlavoCodingStage stage) => stage.answer is [{ Inside.Count: > 1 }] && FramesOf(stage).Any(static frame => frame.Blocks.Count == 1);

    /// <summary>Whether one frame was to do first the one block so often, and then the other.</summary>
    public static bool MixesParts(this PlavoCodingStage stage) => stage.answer.Count > 1 && stage.answer.Any(static step => step.Inside.Count == 1)
        && FramesOf(stage).Any(static frame => frame.Blocks.DistinctBy(static block => block.Command).Count() > 1);

    /// <summary>The key that says so of a way, if that has led off it.</summary>
    public static string? FrameMistake(this TileWalkStage stage, WalkFault fault) => fault switch
    {
        WalkFault.MissedTurn when stage.SplitsPart() => Coding_SoundKey.PartInFrame,
        WalkFault.TurnedTooEarly when stage.MixesParts() => Coding_SoundKey.ArrowsTakeTurns,
        _ => null,
    };

    private static IEnumerable<PlavoCommandBlockContainer> FramesOf(PlavoCodingStage stage) => stage.codingController.RootBlock.Blocks.OfType<PlavoCommandBlockContainer>();
}
