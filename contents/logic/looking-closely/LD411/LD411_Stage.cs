namespace Tovana.Contents.Logic.LD411;

/// <summary>Somebody hungry pops up behind the table. The child finds the warm dish that is shown in the bubble.</summary>
public sealed class LD411_Stage : RequestStage
{
    private const float Deep = 560, RiseSeconds = 1, RumbleSeconds = 0.8f, WishAfter = 0.2f, GrumbleAfter = 1.2f, SwallowSeconds = 0.4f, TuneAfter = 0.6f, TouchSeconds = 0.2f, Calling = 1.08f;

    /// <summary>Whether it is drunk out of a bowl.</summary>
    public bool isSoup;

    /// <summary>What whoever counts in the picture hears; without it, that it's only a picture.</summary>
    public string counted = "";

    private float _place;

    protected override RequestSounds Sounds =>
        new(LD411_SoundKey.balloon, LD411_SoundKey.example, LD411_SoundKey.fail, LD411_SoundKey.touch, LD411_SoundKey.eat, isSoup ? LD411_SoundKey.sip : LD411_SoundKey.chew);

    protected override string WishTouched => counted.Length > 0 ? counted : base.WishTouched;

    protected override string Eating => isSoup ? "drink" : base.Eating;

    protected override bool AsksFirst => true;

    protected override float OfferAfter => 0.5f;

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
        await hero.Node.MoveYTo(_place, RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
        Act("greeting");
        await Pause(RumbleSeconds);
        Say(hi).Forget();
        await Pause(WishAfter);
    }

    /// <summary>An empty belly isn't quiet for long.</summary>
    protected override async Task Wrong(Node choice)
    {
        var answer = base.Wrong(choice);
        await Pause(GrumbleAfter);
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.heroHungry);
        await answer;
    }

    protected override async Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD411_SoundKey.goodTouch);
        await Pause(TouchSeconds);
        await base.Bring(choice);
    }

    /// <summary>It swallows before it speaks.</summary>
    protected override async Task Enjoy(Node choice)
    {
        Act("clear");
        await Pause(SwallowSeconds);
        var told = Say(smile);
        await Pause(TuneAfter);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        await told;
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    protected override Task Leave() => hero.Node.MoveYTo(_place - Deep, RiseSeconds).Finished(Visit);
}
