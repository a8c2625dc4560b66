namespace Tovana.Contents.Coding.Frames;

/// <summary>Whoever looks for what comes again often finds only its beginning: of "right, right, up" the long straight part.</summary>
public static class ShortFrames
{
    /// <summary>Whether the script begins with a frame that has only the first blocks of what comes again, and so starts over too soon.</summary>
    public static bool StartsOverTooSoon(this PlavoCodingStage stage) => stage.answer is [{ Inside: { Count: > 2 } part }]
        && stage.codingController.RootBlock.Blocks.FirstOrDefault() is PlavoCommandBlockContainer { Blocks: { Count: > 1 } begun }
        && begun.Count < part.Count
        && begun.Zip(part).All(static pair => pair.First.Command.Equals(pair.Second.Command));
}
