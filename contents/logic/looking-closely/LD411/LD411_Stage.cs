namespace Tovana.Contents.Logic.LD411;

/// <summary>Somebody hungry pops up behind the table. The child finds the warm dish that is shown in the bubble.</summary>
public sealed class LD411_Stage : RequestStage
{
    private const float Deep = 560, RiseSeconds = 1, RumbleSeconds = 0.8f, TouchSeconds = 0.2f, Calling = 1.08f;

    /// <summary>Whether it is drunk out of a bowl.</summary>
    public bool isSoup;

    private float _place;

    protected override RequestSounds Sounds =>
        new(LD411_SoundKey.balloon, LD411_SoundKey.example, LD411_SoundKey.fail, LD411_SoundKey.touch, LD411_SoundKey.eat, isSoup ? LD411_SoundKey.sip : LD411_SoundKey.chew);

    protected override string Eating => isSoup ? "drink" : base.Eating;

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
        await hero.Node.MoveYTo(_place, RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
        await Pause(RumbleSeconds);
        await base.Come();
    }

    /// <summary>An empty belly isn't quiet for long.</summary>
    protected override async Task Wrong(Node choice)
    {
        await base.Wrong(choice);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
    }

    protected override async Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.goodTouch);
        await Pause(TouchSeconds);
        await base.Bring(choice);
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    protected override Task Leave() => hero.Node.MoveYTo(_place - Deep, RiseSeconds).Finished(Visit);
}
