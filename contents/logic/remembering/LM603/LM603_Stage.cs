namespace Tovana.Contents.Logic.LM603;

/// <summary>A sandwich is filled and is empty again. The child recalls what went in, one after the other, and a hungry friend eats it.</summary>
public sealed class LM603_Stage : RecallStage
{
    private const float RiseSeconds = 0.6f, Below = 520, FlightSeconds = 0.8f, FlightHeight = 160, Mouthful = 0.3f, ChewSeconds = 1.2f, BetweenFoods = 0.2f, BetweenCards = 0.2f, PopSeconds = 0.5f, Outside = 1400, LeavingSeconds = 2, SorrySeconds = 1.1f, StandSeconds = 4;

    /// <summary>Who is hungry.</summary>
    public SkeletonRenderer hero = null!;

    public Sandwich sandwich = null!;

    /// <summary>How long the whole sandwich can be seen.</summary>
    public float memoDuration;

    /// <summary>What the friend says at first, and when it has eaten.</summary>
    public string greet = "", told = "";

    private Vector3 _stand;
    private bool _isWaiting;

    public LM603_Stage()
    {
        (question, next, askAgain, startAgain) = (LM603_SoundKey.nar2, LM603_SoundKey.nar_next, LM603_SoundKey.first, LM603_SoundKey.nar3);
        noReactionGuideInterval = Hesitation.Short;
    }

    protected override RecallSounds Sounds { get; } = new(LM603_SoundKey.example, LM603_SoundKey.fail, LM603_SoundKey.goodParticle);

    protected override float SecondsAfterRight => 1;

    protected override void Init()
    {
        base.Init();
        _stand = hero.Node.LocalPosition;
        hero.Node.LocalPosition = _stand - new Vector3(0, Below, 0);
        sandwich.Node.IsSwitchedOn = false;
    }

    protected override async Task Show(bool isAgain)
    {
        if (!isAgain)
        {
            await hero.Node.MoveLocalTo(_stand, RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
            hero.State.PlayOnce("greeting");
            SoundPlay(Sounds.Choice);
            sandwich.Node.PopUp(PopSeconds);
        }
        await Say(isAgain ? LM603_SoundKey.nar1 : greet);
        for (var i = 0; i < answerIndexList.Count; i++)
        {
            await Drop(i);
            await Pause(BetweenFoods);
        }
        await Pause(memoDuration);
        await sandwich.Clear(Visit);
    }

    /// <summary>The cards come one after the other, from the left.</summary>
    protected override async Task Offer()
    {
        foreach (var card in quizItemObjList.OrderBy(static card => card.Node.Position.X))
        {
            SoundPlay(Sounds.Choice);
            card.ObjActiveOn(true, 0);
            card.Node.PopUp(PopSeconds);
            await Pause(BetweenCards);
        }
        await Pause(PopSeconds - BetweenCards);
        if (!_isWaiting)
            Idle().Forget();
        _isWaiting = true;
    }

    protected override async Task Right(BaseClickItem choice)
    {
        hero.State.PlayOnce("correct");
        await Drop(answerCnt - 1);
        await Say(next);
    }

    /// <summary>The order begins again with the bread.</summary>
    protected override async Task Wrong(BaseClickItem choice)
    {
        hero.State.PlayOnce("wrong");
        var place = answerIndexList.IndexOf(choice.index);
        Say(place < 0 ? LM603_SoundKey.missing((Filling)choice.index)
            : place < answerCnt ? LM603_SoundKey.there((Filling)choice.index) : LM603_SoundKey.later((Filling)choice.index)).Forget();
        if (answerCnt > 0)
            sandwich.Clear(Visit).Forget();
        await Pause(SorrySeconds);
        StartOver();
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        await Drop(answerIndexList.Count - 1);
        await Task.WhenAll(Withdraw(), sandwich.Close(Visit));
        SoundPlay(LM603_SoundKey.goodStage1);
        sandwich.Node.ScaleTo(Mouthful, FlightSeconds);
        await sandwich.Node.JumpTo(hero.Bone("mouth").Position, FlightHeight, FlightSeconds).Finished(Visit);
        sandwich.Node.IsSwitchedOn = false;
        SoundPlay(LM603_SoundKey.eat);
        hero.State.PlayOnce("eat");
        await Pause(ChewSeconds);
        hero.State.Set(0, "clear", loop: true);
        await Say(told);
        if (!IsLastStage)
            await hero.Go(hero.Node.Position with { X = Outside }, Gait.Walk, Visit, LeavingSeconds);
    }

    /// <summary>Who is hungry stands for a while as long as the child recalls, then is heard and looks about twice.</summary>
    private async Task Idle()
    {
        while (true)
        {
            var standing = hero.State.Current();
            await Pause(StandSeconds);
            if (Interact is not { CanInteract: true } || hero.State.Current() != standing || standing?.Is("idle") != true)
                continue;
            SoundPlay(LM603_SoundKey.heroIdle02);
            var look = hero.State.Set(0, "idle2");
            hero.State.Add(0, "idle2");
            hero.State.Add(0, "idle", loop: true);
            await Pause(2 * look.Duration);
        }
    }

    private async Task Drop(int filling)
    {
        await sandwich.Drop(filling, Visit);
        await Say(LM603_SoundKey.food((Filling)answerIndexList[filling]));
    }
}
