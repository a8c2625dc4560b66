namespace Tovana.Contents.Logic.LM607;

/// <summary>Friends play, each with a toy of its own. Then toys and friends are apart, and the child brings together what belongs together, twice.</summary>
public sealed class LM607_Stage : StageBase
{
    private const float PlaySeconds = 0.4f, PopSeconds = 0.4f, EnjoySeconds = 0.8f, Apart = 350, Swelling = 1.1f;

    /// <summary>Who plays at first, from left to right.</summary>
    public List<LM607_Cha> chaObjList = [];

    /// <summary>All toys that are asked for in this stage, on their bench.</summary>
    public Dictionary<Toy, LoosePiece> quizItemObjList = [];

    public Node bench = null!;

    public LM607_AnswerData[] answerDataList = [];

    /// <summary>What is said before the friends tell what they play with.</summary>
    public string look = "";

    private int _answerCnt;
    private ParticleSystem _stageClearParticle = null!;

    private LM607_AnswerData Question => answerDataList[_answerCnt];

    private IEnumerable<LM607_Cha> Asked => chaObjList.Where(friend => Question.Players.Contains(friend.player));

    protected override float SecondsAfterMistake => 1.2f;

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        foreach (var toy in quizItemObjList.Values)
        {
            toy.Dropped += drop => Judge(toy, drop).Forget();
            toy.Slipped += static _ => SoundLoader.PlaySfxFromKey(LM607_SoundKey.fail);
        }
        await Show(look);
        await Ask();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _stageClearParticle = Node.Effect(Particles.Stars, order: 90);
        ClearBench();
    }

    /// <summary>Only at first the hand shows what belongs together.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => IsFirstStage
        ? base.OnNoReactionGuideStart(token)
        : RepeatTask(token, Question.Toys.Select(toy => quizItemObjList[toy].Node), Swelling);

    /// <summary>Everybody plays and tells of it, one after the other, and goes.</summary>
    private async Task Show(string words)
    {
        if (IsFirstStage)
            SoundLoader.PlaySfxFromKey(LM607_SoundKey.enjoy);
        var places = Arrange.Row(chaObjList.Count, Apart);
        await Task.WhenAll([Say(words), .. chaObjList.Select((friend, i) => friend.Come(places[i].X, withToy: true, Visit))]);
        foreach (var friend in chaObjList)
        {
            friend.Node.Pulse();
            await Say(friend.player.Enjoy);
        }
        await Pause(PlaySeconds);
        await Task.WhenAll(chaObjList.Select(friend => friend.Go(Visit)));
    }

    private async Task Ask()
    {
        var places = Arrange.Row(Question.Players.Length, Apart);
        await Task.WhenAll(Asked.Select((friend, i) => friend.Come(places[i].X, withToy: false, Visit)));
        SoundLoader.PlaySfxFromKey(LM607_SoundKey.quizOn);
        bench.IsSwitchedOn = true;
        foreach (var (toy, place) in Question.Toys.Zip(Arrange.Row(Question.Toys.Length, Apart * 0.7f)))
        {
            var node = quizItemObjList[toy].Node;
            node.LocalPosition = new(place.X, toy.Height / 2, 0);
            node.PopUp(PopSeconds);
        }
        await Pause(PopSeconds);
        GiveTask(Question.Question);
        // In the first stage a child learns what this game is about.
        if (!IsFirstStage)
            return;
        NoReactionGuide!.SetInterval(Hesitation.Short);
        ShowStep();
    }

    private async Task Judge(LoosePiece toy, Drop drop)
    {
        CloseTurn();
        var friend = chaObjList.First(friend => friend.place == drop.Place);
        if (drop.IsRight)
            await Succeed(toy, friend);
        else
            await Fail(friend);
    }

    private async Task Succeed(LoosePiece toy, LM607_Cha friend)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(LM607_SoundKey.success);
        SoundLoader.PlaySfxFromKey(LM607_SoundKey.stageClear);
        _stageClearParticle.PlayOnce(friend.Node.Position + new Vector3(0, 200, 0));
        ClearBench();
        toy.Leave();
        friend.Play();
        Task.WhenAll(Asked.Where(other => other != friend).Select(other => other.Go(Visit))).Forget();
        await Say(friend.player.Enjoy);
        await Pause(EnjoySeconds);
        if (_answerCnt + 1 == answerDataList.Length)
        {
            if (IsLastStage)
                await Say(LM607_SoundKey.end);
            CompleteStage();
            return;
        }
        await friend.Go(Visit);
        _answerCnt++;
        await Ask();
    }

    private async Task Fail(LM607_Cha friend)
    {
        SoundLoader.PlaySfxFromKey(LM607_SoundKey.fail);
        friend.anim.State.PlayOnce("wrong");
        Miss();
        if (StageResult!.wrongCount.Value % 2 == 1)
        {
            await Reply(() => Say(friend.player.Fail));
            return;
        }
        await Say(friend.player.Fail);
        ClearBench();
        await Task.WhenAll(Asked.Select(friend => friend.Go(Visit)));
        await Show(LM607_SoundKey.again);
        await Ask();
    }

    private void ClearBench()
    {
        bench.IsSwitchedOn = false;
        foreach (var toy in quizItemObjList.Values)
            toy.Node.IsSwitchedOn = false;
    }
}
