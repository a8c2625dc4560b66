namespace Tovana.Contents.Logic.LS401;

/// <summary>One fruit: the child slides the knife along the line, and the fruit falls open.</summary>
public sealed class UlviLS401Stage : ULVITraceStageBase
{
    private const float ReminderShare = 0.5f;

    public UlviLS401Canvas traceCanvas = null!;

    /// <summary>The keys of what the cook says of the fruit, what the child is told, and how it is praised.</summary>
    public string fruitKey = "", taskKey = "", praiseKey = "";

    // It has a better word of its own for whoever hesitates.
    public UlviLS401Stage() => noReactionGuideAttachMindSet = false;

    private FruitBar Bar => (FruitBar)shareData!;

    /// <summary>Whoever begins elsewhere, or carries the whole fruit to the bowl, hears what the knife is for.</summary>
    protected override string BeginHere => LS401_SoundKey.ls401_knife;

    /// <summary>Whoever has left the line sees the knife wait, and hears why.</summary>
    protected override string FollowLine => LS401_SoundKey.ls401_kr_l_na_36;

    protected override float RatioOfFinishAll => 1 - (1f / playOnDrag.Count);

    protected override async Task Begin()
    {
        SoundLoader.PlayFromKey(LS401_SoundKey.ls401_02_fruit);
        traceCanvas.Begin();
        await Pause(1);
        await Say(fruitKey);
    }

    protected override Task Tell() => Say(taskKey);

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Wait.Seconds(SoundLoader.PlayFromKey(LS401_SoundKey.ls401_kr_l_na_36) * ReminderShare, token);
        await base.OnNoReactionGuideStart(token);
    }

    protected override async Task Result()
    {
        SoundLoader.PlayFromKey(LS401_SoundKey.ls401_05_slice);
        traceInput.Node.IsSwitchedOn = false;
        traceCanvas.CutAnimation();
        Bar.Cheer("clear");
        // The last words are for the whole salad.
        await Task.WhenAll(Pause(0.5f), IsLastStage ? Pause(Bar.cook.CallInTurn(Cry.Joy)) : Say(praiseKey));
        traceCanvas.Leave(Bar.bowl.Position);
        await Pause(1);
        SoundLoader.PlayFromKey(LS401_SoundKey.ls401_06_pieces);
        Bar.Add(traceCanvas.fruit);
        await Pause(0.5f);
        if (!IsLastStage)
            return;
        Bar.Cheer("dance");
        await Say(praiseKey);
    }
}
