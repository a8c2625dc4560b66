using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The robot is proud, and Bimo says goodbye.</summary>
public sealed class E1862_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E1862_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(RobotSchool.IsProud);
        await SayGoodbye(lastTalk, E1862_SoundKey.Goodbye);
        CompleteStage();
    }
}
