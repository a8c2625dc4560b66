using Tovana.Contents.Exp.E1362.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1362;

/// <summary>Bimo says goodbye.</summary>
public sealed class E1362_EndStage : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E1362_EndStage() => hasStar = false;

    protected override async Task Run()
    {
        await SayGoodbye(lastTalk, E1362_SoundKey.Goodbye);
        CompleteStage();
    }
}
