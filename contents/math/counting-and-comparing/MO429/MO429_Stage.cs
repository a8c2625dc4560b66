namespace Tovana.Contents.Math.MO429;

/// <summary>Bees bring honey, and each looks for the hive that lacks just as much.</summary>
public sealed class MO429_Stage : Trovik_Stage
{
    private const float JumpHeight = 200, FadeSeconds = 0.25f;

    /// <summary>What is said before the child's turn.</summary>
    public string task = "";

    public Trovik_Item[] bees = [];

    /// <summary>What each bee brings.</summary>
    public Node[] beeSpeeches = [];

    public Trovik_Slot[] hives = [];

    /// <summary>What each hive has.</summary>
    public Node[] hiveNums = [];

    /// <summary>What each hive has in the end, and what is said of it.</summary>
    public Node[] answerNums = [];
    public string[] answers = [];

    /// <summary>How much that shall be, and the sign that says so.</summary>
    public int whole;
    public Node sign = null!;

    /// <summary>Where the bees wait, and where they land.</summary>
    public Vector3[] startGoals = [], endGoals = [];

    private IDisposable? _buzz;

    private MO429_ShareData ShareData => (MO429_ShareData)shareData!;

    protected override async Task StartStageAsync()
    {
        WrongPair.Learn(from bee in bees from other in bees select (bee.PairNum, whole - other.PairNum), whole).Forget();
        sequence.RegisterList(bees, hives).SetCorrectMax(hives.Length).SetOnBeginItemDrag(OnBeginItemDrag).SetOnEndItemDrag(_ => _buzz?.Dispose())
            .SetOnDragIncorrectDirectingStart(Refuse).SetOnDragCorrectDirectingEndAsync(OnCorrectAsync);
        if (IsFirstStage)
            sequence.RegisterHandGuideAuto().SetHandGuideSound(MO429_SoundKey.mo503_03_touch);
        else
            sequence.RegisterScaleGuide([.. bees.Select(static bee => bee.Node)]);
        sequence.PlayLoopAnimation("bee", "fly");
        for (var i = 0; i < bees.Length; i++)
        {
            bees[i].UpdateOriginPos(startGoals[i]);
            bees[i].Node.MoveTo(startGoals[i], ShareData.toStartDuration);
        }
        await sequence.Delay(1.5f);
        if (IsFirstStage)
            TellAndAsk(() => Explain(MO429_SoundKey.kr_mo429_na2_02, beeSpeeches[0], hives[0].Node, sign), task);
        else
            GiveTask(task);
        await sequence.AwaitInteractionResult();
        await sequence.Delay(1.7f);
        sequence.PlaySound(MO429_SoundKey.mo443_Complete_1);
        await sequence.Delay(1);
        if (IsLastStage)
            CompleteStage();
        else
            sequence.FadeInOutScreen(CompleteStage);
    }

    private void OnBeginItemDrag(Trovik_Item bee)
    {
        // It may still be on its way to its place.
        Game.Tweens.Kill(bee.Node);
        sequence.PlaySound(MO429_SoundKey.mo503_03_touch).PlaySound(MO429_SoundKey.mo510_01_bee_02);
        _buzz?.Dispose();
        _buzz = sequence.PlaySoundWhile(MO429_SoundKey.mo510_01_bee_02, static () => true);
    }

    /// <summary>Whoever brings a bee to the wrong hive hears how much there would be.</summary>
    private void Refuse(Trovik_Item bee)
    {
        sequence.PlaySound(MO429_SoundKey.c0361_12_blockfail);
        if (hives.FirstOrDefault(hive => hive.IsFree && hive.Covers(bee.Node.Position)) is { } hive)
            SoundLoader.PlayFromKey(WrongPair.Tell(bee.PairNum, whole - hive.PairNum, whole));
    }

    private async Task OnCorrectAsync(Trovik_Item bee, Trovik_Slot hive)
    {
        var (pot, number, buzz) = (beeSpeeches[bee.Index], hiveNums[hive.Index], _buzz);
        _buzz = null;
        SoundLoader.StopNarration();
        sequence.PlaySound(MO429_SoundKey.mn509_02_objectdrop);
        await bee.Node.JumpTo(endGoals[hive.Index], JumpHeight, ShareData.toGoalDuration).Finished(Visit);
        buzz?.Dispose();
        // It looks back at those who are still to come.
        bee.Node.Get<SkeletonRenderer>()!.Skeleton.ScaleX = -1;
        sequence.PlaySound(MO429_SoundKey.mn607_07_marimba).PlayParticle(ShareData.partices[0], bee.Node.Position);
        await sequence.Delay(0.5f);
        await Explain(answers[hive.Index], pot, number, sign);
        sequence.PlayParticle(ShareData.partices[1], number.Position);
        pot.ExFadeActive(false, FadeSeconds);
        number.IsSwitchedOn = false;
        await answerNums[hive.Index].ExFadeActive(true, FadeSeconds).Finished(Visit);
    }
}
