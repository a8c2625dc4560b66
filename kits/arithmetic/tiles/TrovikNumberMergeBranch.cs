namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>What two terms of a sum make together. Found, it takes their place in the sum.</summary>
public sealed class TrovikNumberMergeBranch : TrovikNumberAnswerBox
{
    private const float FadeSeconds = 0.5f;

    public SplitLine scissorsLine = null!;
    public TrovikNumberQuestionBox firstTerm = null!, mergedTerm = null!;

    /// <summary>The sign between the two.</summary>
    public Node sign = null!;

    /// <summary>How long it slides up.</summary>
    public float moveSeconds = 0.5f;

    /// <summary>Heard when it comes.</summary>
    public string showNarration = "";

    private Node[] Merged => [firstTerm.Node, sign, mergedTerm.Node];

    /// <summary>Lines lead from the two terms, which shine, to the question what they make.</summary>
    public async Task PlayFirstStep()
    {
        firstTerm.Show(TileLook.Marked);
        mergedTerm.Show(TileLook.Marked);
        await scissorsLine.Draw();
        Show(TileLook.Asked);
        SoundLoader.PlayFromKey(showNarration);
        await Node.ExFadeActive(true, FadeSeconds).Finished(Lifetime.Token);
    }

    /// <summary>Shows for a moment, in place of the two, what they make.</summary>
    public async Task Blink(Task meanwhile)
    {
        Node.Position = sign.Position;
        Show(TileLook.Marked);
        Node.ExFadeActive(true, FadeSeconds);
        foreach (var part in Merged)
            part.ExFadeActive(false, FadeSeconds);
        await meanwhile;
        await TrovikTaskUtility.Delay(FadeSeconds, Node.Parent);
        Restore();
        await TrovikTaskUtility.Delay(FadeSeconds, Node.Parent);
    }

    /// <summary>It slides up between the two, and they fade away.</summary>
    public override async Task Complete()
    {
        await base.Complete();
        scissorsLine.Node.ExFadeActive(false, FadeSeconds);
        foreach (var part in Merged)
            part.ExFadeActive(false, FadeSeconds);
        await Node.MoveTo(sign.Position, moveSeconds).Finished(Lifetime.Token);
    }

    /// <summary>Gives its place back to the two.</summary>
    public void Restore()
    {
        Node.ExFadeActive(false, FadeSeconds);
        foreach (var part in Merged)
            part.ExFadeActive(true, FadeSeconds);
        firstTerm.Show(TileLook.Plain);
        mergedTerm.Show(TileLook.Plain);
    }
}
