namespace Tovana.Contents.Math.MM519.Scripts;

/// <summary>The fox gets a chair: the child carries him there, or taps it. First any chair is right, later one that is near a friend, or far from one.</summary>
public sealed class MM519_Stage : AskingStage, IShowsOnCard
{
    public MM519_Chair[] chairs = [];
    public SkeletonRenderer vezez = null!;
    public LoosePiece fox = null!;

    /// <summary>Who sits there already, far from each other.</summary>
    public SkeletonRenderer[] friends = [];

    /// <summary>The friend whose chairs are right; null where every chair is.</summary>
    public int? answer;

    /// <summary>The friend whom the task names.</summary>
    public int? asked;

    /// <summary>The key of what is wrong with the other chairs.</summary>
    public string why = "";

    /// <summary>The keys of what is told when the fox sits near the first or the second friend.</summary>
    public string[] comments = [];

    public ParticleSystem stageClear = null!;

    Node IShowsOnCard.OnCard => fox.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => Choices;

    protected override IEnumerable<Node> Choices => chairs.Select(static chair => chair.Node);

    protected override bool IsAllRight => answer is null;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var chair in chairs)
        {
            chair.Takes = _ => answer is null || answer == chair.friend;
            WhenTapped(chair.Node, () => OnClick(chair));
        }
        fox.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM519_SoundKey.mn405_02_touch);
        fox.Dropped += drop => Judge((MM519_Chair?)drop.Place, drop.IsRight);
        await Pause(0.5f);
        if (IsFirstStage)
        {
            vezez.State.PlayOnce("greeting");
            TellAndAsk(async () =>
            {
                await Say(MM519_SoundKey.kr_mm519_pc_01_1);
                await Pause(1);
            }, task);
            return;
        }
        await Pause(1);
        if (asked is { } friend)
            friends[friend].Node.Pulse(1.1f, 1, times: 2);
        GiveTask(task);
    }

    /// <summary>Whoever waits sees the friend whom the task names.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (asked is { } friend)
            friends[friend].Node.Pulse(1.1f, 1, times: 2);
        return base.OnNoReactionGuideStart(token);
    }

    private void OnClick(MM519_Chair chair)
    {
        var isRight = chair.Takes(fox);
        if (isRight)
            fox.Settle(chair);
        Judge(chair, isRight);
    }

    private void Judge(MM519_Chair? chair, bool isRight)
    {
        CloseTurn();
        if (isRight)
        {
            Hit();
            ClearStage(chair!).Forget();
            return;
        }
        MissAndHelp(MM519_SoundKey.c0462_14_boing, vezez);
        Reply(async () =>
        {
            await Say(MM519_SoundKey.kr_mm519_pc_02_3);
            await Say(chair is null ? MM519_SoundKey.NoChair : why);
        }).Forget();
    }

    private async Task ClearStage(MM519_Chair chair)
    {
        vezez.State.Set(0, "sit", loop: true);
        SoundLoader.PlaySfxFromKey(MM519_SoundKey.mm412_03_complete_02);
        await Task.WhenAll(Say(MM519_SoundKey.kr_mm519_pc_03_1), Pause(2));
        var (near, far) = (friends[chair.friend], friends[1 - chair.friend]);
        await Explain(comments[chair.friend], vezez.Node, near.Node, far.Node);
        foreach (var friend in friends.Append(vezez))
            friend.State.Set(0, "stay", loop: true);
        stageClear.PlayOnce(vezez.Node.ExGetSeenMiddle());
        SoundLoader.PlaySfxFromKey(MM519_SoundKey.MO406_success_01);
        await Pause(1);
        CompleteStage();
    }
}
