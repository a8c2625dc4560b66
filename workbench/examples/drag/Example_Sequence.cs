namespace Tovana.Modules.Common.Ruskel.Examples.Drag;

/// <summary>Things are carried to a place. Everything that a lecture of this kind has to tell is here.</summary>
public sealed class Example_Sequence : RuskelStage<RuskelShareData>
{
    protected override Task Appear() => ShowChoices(TT451_SoundKey.appear);

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(TT451_SoundKey.wrong);
        await Say(TT451_SoundKey.WhyNot);
    }

    protected override Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(TT451_SoundKey.placed);
        return Task.CompletedTask;
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(TT451_SoundKey.clear);
        HideOthers(choice);
        await Say(TT451_SoundKey.Right);
    }
}
