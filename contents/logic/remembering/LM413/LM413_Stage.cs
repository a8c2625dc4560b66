namespace Tovana.Contents.Logic.LM413;

/// <summary>A little bird hides behind a rock, and then something else happens. The child recalls which rock it was.</summary>
public sealed class LM413_Stage : RecallStage
{
    private const float Beside = 220, ShuffleSeconds = 0.6f, FlySeconds = 1.1f, HopHeight = 190, HopSeconds = 0.35f, RestSeconds = 0.5f, DanceSeconds = 2.4f, CheerAfter = 0.3f, ComesAfter = 0.5f, WingsAfter = 0.8f;
    private const int Before = 40, Behind = 15;

    private static readonly Vector2 s_sky = new(-1150, 350);

    /// <summary>The bird, who begins in the middle, before the rocks.</summary>
    public SkeletonRenderer chaSpine = null!;

    public IDelayAction? delayAction;

    /// <summary>What that sounds like, if it makes a noise.</summary>
    public string noise = "";

    /// <summary>What is said before the bird hides, of what happens then, and when it is found.</summary>
    public string look = "", meanwhile = "", told = "";

    private Vector2 _home;

    protected override RecallSounds Sounds { get; } = new("", LM413_SoundKey.fail, LM413_SoundKey.success);

    protected override float SecondsAfterMistake => 0.5f;

    protected override bool IsOnlyTold => true;

    private Vector2 Rock => quizItemObjList.Find(item => item.index == answerIndexList[0])!.Node.LocalPosition.AsVector2();

    protected override void Init()
    {
        base.Init();
        _home = chaSpine.Node.LocalPosition.AsVector2();
        if (Index == 0)
            chaSpine.Node.LocalPosition = new(s_sky, 0);
    }

    protected override async Task Show(bool isAgain)
    {
        if (isAgain)
            await ComeOut();
        else if (Index == 0)
            await FlyIn();
        await Shuffle();
        if (Index == 0 && !isAgain)
            chaSpine.State.PlayOnce("greeting", then: "dance");
        else
            chaSpine.State.Set(0, "dance", loop: true);
        await Task.WhenAll(Say(isAgain ? LM413_SoundKey.narr_again : look), Pause(DanceSeconds)).Heard(LM413_SoundKey.dozoDance);
        await Hide();
        if (delayAction is not null)
            await delayAction.Run(Say(meanwhile), Visit).Heard(noise);
        else if (Index == 0)
            await Pause(RestSeconds);
    }

    /// <summary>The rocks stay where they are, and swell to say that they can be touched.</summary>
    protected override Task Offer()
    {
        quizItemObjList.ForEach(static rock => rock.Node.Pulse());
        return Task.CompletedTask;
    }

    protected override Task Withdraw() => Task.CompletedTask;

    protected override Task Wrong(BaseClickItem choice) => ((LM413_Rock)choice).Peep(base.Wrong(choice), Visit);

    protected override async Task Clear(BaseClickItem choice)
    {
        SoundPlayDelay(CheerAfter, LM413_SoundKey.success2);
        await chaSpine.Node.MoveBy(new(0, HopHeight), HopSeconds).Finished(Visit);
        var words = Say(told);
        await chaSpine.Node.MoveBy(new(0, -HopHeight), HopSeconds).Finished(Visit);
        await ComeOut();
        chaSpine.State.Set(0, IsLastStage ? "greeting" : "clear", loop: true);
        await Task.WhenAll(words, Pause(RestSeconds));
    }

    private async Task FlyIn()
    {
        await Pause(ComesAfter);
        SoundPlayDelay(WingsAfter, LM413_SoundKey.dozoFly);
        chaSpine.State.Set(0, "fly", loop: true);
        await chaSpine.Node.MoveLocalTo(_home, FlySeconds).Finished(Visit);
    }

    /// <summary>The rocks change places.</summary>
    private async Task Shuffle()
    {
        var places = quizItemObjList.ConvertAll(static rock => rock.Node.LocalPosition);
        places.ExListShuffle();
        await Task.WhenAll(quizItemObjList.Zip(places, (rock, place) => rock.Node.MoveLocalTo(place, ShuffleSeconds).Finished(Visit)));
    }

    private async Task Hide()
    {
        await Walk(Rock + new Vector2(Beside, 0));
        chaSpine.SortingOrder = Behind;
        await Walk(Rock + new Vector2(0, LM413_Rock.Hidden));
        // It looks over the rock once more.
        SoundPlay(LM413_SoundKey.dozoAppearStart);
        await chaSpine.Node.MoveBy(new(0, HopHeight), HopSeconds).Finished(Visit);
        SoundPlay(LM413_SoundKey.dozoAppearEnd);
        await chaSpine.Node.MoveBy(new(0, -HopHeight), HopSeconds).Finished(Visit);
    }

    private async Task ComeOut()
    {
        await Walk(Rock + new Vector2(Beside, 0));
        chaSpine.SortingOrder = Before;
        await Walk(_home);
    }

    private Task Walk(Vector2 to) => chaSpine.Go(new(to, 0), Gait.Walk, LM413_SoundKey.walking, Visit);
}
