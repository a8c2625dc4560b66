using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E0361;

/// <summary>Brad the baker writes, and calls. The child answers him, and chases flies out of his bakery.</summary>
public sealed class E0361_1_Manager : FennikExpStage
{
    private const float ReplyApart = 215, BeforeHand = 2, Rest = 0.25f, TypingSeconds = 1.5f, ReadSeconds = 1.5f;

    public EXPMessageManager messageManager = null!;

    /// <summary>What the child can write back.</summary>
    public AnswerRow buttonRoot = null!;
    public SkeletonRenderer biAnim = null!;
    public IncomingCall callRoot = null!;
    public E0361_1_Catcher catcher = null!;

    private int _chased;
    private bool _hasHeardOfMore;

    protected override void OnCreate() => catcher.Caught += OnCaught;

    protected override async Task Run()
    {
        await Chat();
        expShare.SetNextStageProgress();
        await PlayVideo_1(BakerStory.IsAlone);
        await ChangeScene(() =>
        {
            expShare.EndVideo(0);
            messageManager.Node.IsSwitchedOn = false;
        });
        await callRoot.Take(E0361_SoundKey.bi_25, Visit);
        await PlayCall(BakerStory.Calls);
        await PlayVideo_1(BakerStory.HasFlies, isLoop: true);
        GiveTask(E0361_SoundKey.Flies);
        ShowStep(ShowFirstFly);
        await catcher.GameStart(Visit);
        CloseTurn();
        await catcher.GameEnd(Visit);
        await PlayVideo_1(BakerStory.IsRelieved, isLoop: true);
        await Say(E0361_SoundKey.NoFlies);
        CompleteStage();
    }

    /// <summary>Whoever has chased away all that one saw, or as many as fly at once, hears that others come.</summary>
    private void OnCaught()
    {
        Hit();
        _chased++;
        if (_hasHeardOfMore || catcher.IsOver || (catcher.HasFliesInRoom && _chased < catcher.bugs.Count))
            return;
        _hasHeardOfMore = true;
        SoundLoader.PlayFromKey(E0361_SoundKey.MoreFlies);
    }

    /// <summary>Whoever waits is shown a fly, too.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!catcher.HasFlies)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await RepeatTask(token);
        await ShowFly(token);
    }

    /// <summary>At first some of them have to come.</summary>
    private async Task ShowFirstFly(CancellationToken token)
    {
        await Wait.Seconds(BeforeHand, token);
        await ShowFly(token);
    }

    /// <summary>The hand flies along with the one that it taps.</summary>
    private async Task ShowFly(CancellationToken token)
    {
        // All of them may be at the edge of the room.
        await Wait.Until(() => catcher.Nearest is not null, token);
        if (catcher.Nearest is { } fly)
            await shareData!.HandGuide!.ShowAt(fly.Position).Follow(fly).Delay(Rest).Click1().Delay(Rest).FollowStop().Hide().SequenceToUniTask(token);
    }

    /// <summary>Whatever the child answers, he is glad, and asks it to come.</summary>
    private async Task Chat()
    {
        messageManager.Show();
        foreach (var message in ChatPictures.Opening)
            await messageManager.OnAddItem(Left, message.Line, Visit, message.Pictures);
        messageManager.ShowBalloon(Right);
        var cards = ChatPictures.Replies.Select(reply => buttonRoot.Node.Picture(reply.Own.Pictures[0].OnCard(Colors.Green, 172, 172), default, order: 30).Node).ToArray();
        buttonRoot.Set(cards, ReplyApart, static _ => true);
        SoundLoader.PlaySfxFromKey(E0361_SoundKey.maptile);
        var chosen = await Find(buttonRoot, E0361_SoundKey.bi_02, biAnim, (E0361_SoundKey.waterpop, ""));
        var (own, answers) = ChatPictures.Replies[Array.IndexOf(cards, chosen)];
        await messageManager.OnAddItem(Right, own.Line, Visit, own.Pictures);
        messageManager.ShowBalloon(Left);
        await Pause(TypingSeconds);
        foreach (var message in answers)
            await messageManager.OnAddItem(Left, message.Line, Visit, message.Pictures);
        await Pause(ReadSeconds);
    }
}
