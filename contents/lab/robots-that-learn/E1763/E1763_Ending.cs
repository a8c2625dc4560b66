using Tovana.Contents.Exp.E1763.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1763;

/// <summary>The whale sharks come to say thank you, Bimo wants a high five, and says goodbye.</summary>
public sealed class E1763_Ending : FennikExpStage
{
    public FilmButton highFive = null!;
    public FennikLastTalk lastTalk = null!;

    public E1763_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(SearchStory.SayThankYou);
        await PlayVideo_1(SearchStory.WaitsForAHighFive, isLoop: true);
        await Say(E1763_SoundKey.kr_E1763_all_01);
        await highFive.Press(Visit);
        await SayGoodbye(lastTalk, E1763_SoundKey.Goodbye);
        CompleteStage();
    }
}
