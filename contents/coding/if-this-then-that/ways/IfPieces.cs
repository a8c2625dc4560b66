namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Puts the blocks into stages in which the child says what is done with which kind of thing.</summary>
internal static class IfPieces
{
    /// <summary>No thing and no tool has it.</summary>
    private static readonly Color s_frame = Color.Rgb(0x35B5A8);

    /// <summary>A frame that goes on for ever, and the step that belongs into it. It is the first script, so the hand shows how one is built.</summary>
    public static void AddEndlessFrame(this LongWayStage stage, BlockKind step)
    {
        stage.showsHand = true;
        stage.answer = [ScriptStep.Forever(step.Command)];
        stage.AddCoding(step, BlockKind.Forever());
        stage.AddHint();
    }

    /// <summary>
    /// Where there is only one kind its frame is given with its sign. Where there are several all frames show the same one, and the child chooses,
    /// from the first frame on.
    /// </summary>
    /// <param name="frame">The command of the frames.</param>
    /// <param name="things">The kinds of all things that come.</param>
    /// <param name="loop">What goes on for ever.</param>
    /// <param name="kinds">Each kind, how it looks on a frame, and the tool that it needs.</param>
    public static void AddFrames<T>(this ThingByThingStage stage, Enum frame, IEnumerable<T> things, BlockKind loop, params (T Kind, Picture Sign, BlockKind Tool)[] kinds) where T : struct, Enum
    {
        T[] needed = [.. things.Distinct().OrderDescending()];
        stage.AddLoopCoding(
            loop,
            [
                .. Game.Current.Random.Shuffle(kinds.Select(static one => one.Tool)),
                BlockKind.If(frame, s_frame, [.. kinds.Select(static one => ((Enum)one.Kind, one.Sign))]) with { IsInPalette = false },
            ]);
        stage.isLoopScript = true;
        stage.Give([.. needed.Select(_ => stage.Step(frame, needed[^1]))]);
        stage.answer = [.. needed.Select(kind => stage.Step(frame, kind, kinds.First(one => one.Kind.Equals(kind)).Tool.Command))];
        stage.AddHint();
    }
}
