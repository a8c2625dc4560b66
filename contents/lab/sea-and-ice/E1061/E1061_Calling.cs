namespace Tovana.Contents.Exp.E1061;

/// <summary>The turtle calls, and tells whom it is looking for.</summary>
public sealed class E1061_Calling : FennikExpStage, IShowsOnCard
{
    public IncomingCall CallButtonRoot = null!;

    private bool _isSeen;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the turtle among the rubbish.</summary>
    bool IShowsOnCard.IsWorthShowing => _isSeen;

    protected override async Task Run()
    {
        await CallButtonRoot.Take(E1061_SoundKey.kr_E1061_bi_01, Visit);
        _isSeen = true;
        await PlayCall(SeaStory.Calls);
        CompleteStage();
    }
}
