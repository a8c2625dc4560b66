namespace Tovana.Modules.Common.Ruskel.Examples.Touch;

/// <summary>One of several things is touched. Everything that a lecture of this kind has to tell is here.</summary>
public sealed class Example_Sequence : RuskelStage<RuskelShareData>
{
    protected override Task Appear() => ShowChoices(TT450_SoundKey.appear);

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(TT450_SoundKey.wrong);
        choice.SayNo();
        await Say(TT450_SoundKey.WhyNot);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(TT450_SoundKey.clear);
        HideOthers(choice);
        await Fly(choice, default, size: 1.5f);
        await Say(TT450_SoundKey.Right);
    }
}
