namespace Tovana.Contents.Exp.E0761;

/// <summary>The telephone rings in the snow. Who calls sees the child, and the child sees an eye.</summary>
public sealed class E0761_Stage_1 : FennikExpStage, IShowsOnCard
{
    public IncomingCall callPage = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows who has called, and not the phone.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override Func<Storyboard> FirstFilm => SnowedInPhone.Rings;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await callPage.Take(E0761_SoundKey.bi_07, Visit);
        await PlayCall(SnowedInPhone.ShowsAnEye);
        CompleteStage();
    }
}
