namespace Tovana.Contents.Logic.LD411;

/// <summary>Somebody hungry pops up behind the table. The child finds the warm dish that is shown in the bubble.</summary>
public sealed class LD411_Stage : RequestStage
{
    private const float Deep = 560, RiseSeconds = 1;

    private float _place;

    protected override RequestSounds Sounds { get; } =
        new(LD411_SoundKey.balloon, LD411_SoundKey.example, LD411_SoundKey.fail, LD411_SoundKey.touch, LD411_SoundKey.eat, LD411_SoundKey.chew);

    /// <summary>Until the bowl is empty.</summary>
    protected override float WishStays => 1.9f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _place = hero.Node.LocalPosition.Y;
        hero.Node.LocalPosition = hero.Node.LocalPosition with { Y = _place - Deep };
    }

    protected override async Task Come()
    {
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.rise);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
        await hero.Node.MoveYTo(_place, RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
        await base.Come();
    }

    /// <summary>An empty belly isn't quiet for long.</summary>
    protected override async Task Wrong(Node choice)
    {
        await base.Wrong(choice);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
    }

    protected override Task Leave() => hero.Node.MoveYTo(_place - Deep, RiseSeconds).Finished(Visit);
}
