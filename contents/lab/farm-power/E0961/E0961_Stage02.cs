namespace Tovana.Contents.Exp.E0961.Scripts;

/// <summary>Something smells. The child chooses a face for it, and Bimo feels the same; then the farmer calls, and the child sees itself.</summary>
public sealed class E0961_Stage02 : FennikExpStage, IShowsOnCard
{
    /// <summary>Then Bimo feels what the first face shows.</summary>
    private const float ChoiceSeconds = 32;

    private static readonly Func<Storyboard>[] s_answers = [SmellStory.HoldsItsNose, SmellStory.IsSurprised, SmellStory.Laughs];

    public PlavoExpEmoticonSelection emoticonSelection = null!;
    public IncomingCall call = null!;

    /// <summary>The card shows the cow.</summary>
    Node? IShowsOnCard.OnCard => null;

    bool IShowsOnCard.IsWorthShowing => false;

    protected override Func<Storyboard> FirstFilm => SmellStory.SniffsTheAir;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(s_answers[await emoticonSelection.AskFor(E0961_SoundKey.WhichFace, ChoiceSeconds, Visit) ?? 0]);
        expShare.EndVideo(0);
        await call.Take(E0961_SoundKey.PhoneRings, Visit);
        await PlayCall(SmellStory.Calls);
        SoundLoader.PlayBgm(E0961_SoundKey.BGM001);
        CompleteStage();
    }
}
