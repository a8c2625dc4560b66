using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The farmer says goodbye.</summary>
public sealed class E1863_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E1863_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await SayGoodbye(lastTalk, E1863_SoundKey.Goodbye);
        CompleteStage();
    }
}
