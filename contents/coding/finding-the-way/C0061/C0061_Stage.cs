namespace Tovana.Contents.Coding.C0061;

/// <summary>Vezo does what the arrows say. Where they lead him to what he would like, he enjoys it.</summary>
public sealed class C0061_Stage : TileWalkStage
{
    private const float CheerSeconds = 0.8f;

    public Wish wish = null!;

    /// <summary>The keys of what he says when he has it, and when he was sent the wrong way at first.</summary>
    public string clear = "", order = "";

    public C0061_Stage() => (moving, stumble, keepsRight) = (C0061_SoundKey.Steps, C0061_SoundKey.Stumbles, true);

    protected override string WhyNot => Fault switch
    {
        WalkFault.WrongStart when order.Length > 0 => order,
        WalkFault.MissedTurn when Frames.Any(static frame => frame.Blocks.Count == 1) => C0061_SoundKey.OnlyOneArrow,
        WalkFault.TooFar when Frames.Any(frame => frame.Blocks.Count > answer[0].Inside.Count) => Coding_SoundKey.FrameRepeats,
        _ => base.WhyNot,
    };

    private IEnumerable<PlavoCommandBlockContainer> Frames => codingController.RootBlock.Blocks.OfType<PlavoCommandBlockContainer>();

    /// <summary>
    /// Where he only hasn't come far enough, every step was right, however often a frame repeats it. Otherwise all goes from the first wrong arrow
    /// on: whoever hears what comes first lays that behind what is still there.
    /// </summary>
    protected override IReadOnlyList<PlavoCommandBlock> WrongBlocks => Fault == WalkFault.TooShort ? []
        : codingController.RootBlock.Blocks is var line && line.Any(static block => block is PlavoCommandBlockContainer) ? base.WrongBlocks
        : [.. line.Skip(line.Zip(answer.WriteOut()).TakeWhile(static pair => pair.First.Command.Equals(pair.Second)).Count())];

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C0061_SoundKey.Arrives);
        await wish.Enjoy(this, Figure!, Visit);
        await Praise(clear);
        await Pause(CheerSeconds);
    }
}
