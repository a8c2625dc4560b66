using Tovana.Contents.Exp.E1762.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1762;

/// <summary>A whale shark thanks the robots, and Bimo says goodbye.</summary>
public sealed class E1762_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E1762_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(DivingStory.SaysThankYou);
        await SayGoodbye(lastTalk, E1762_SoundKey.Goodbye);
        CompleteStage();
    }
}
