namespace Tovana.Contents.Exp.E1261;

/// <summary>The band calls, and asks the child for help.</summary>
public sealed class E1261Stage2 : FennikExpStage
{
    public IncomingCall calling = null!;

    protected override Func<Storyboard> FirstFilm => LetterFromTiger.IsRead;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await calling.Take(E1261_SoundKey.Bimo17, Visit);
        await PlayCall(LetterFromTiger.AsksForHelp);
        CompleteStage();
    }
}
