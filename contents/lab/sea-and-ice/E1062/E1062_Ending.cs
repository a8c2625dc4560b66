namespace Tovana.Contents.Exp.E1062;

/// <summary>Those who live in the sea are happy, and Dodu says what comes next.</summary>
public sealed class E1062_Ending : FennikExpStage
{
    public FennikLastTalk ending = null!;

    public E1062_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(WhaleStory.SeaIsClean);
        await SayGoodbye(ending, E1062_SoundKey.NextTime);
        CompleteStage();
    }
}
