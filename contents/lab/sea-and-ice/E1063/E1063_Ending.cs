namespace Tovana.Contents.Exp.E1063;

/// <summary>Bimo says goodbye, and what a child can do at home.</summary>
public sealed class E1063_Ending : FennikExpStage
{
    public FennikLastTalk ending = null!;

    public E1063_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await SayGoodbye(ending, E1063_SoundKey.Goodbye);
        CompleteStage();
    }
}
