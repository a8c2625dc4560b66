namespace Tovana.Contents.Logic.LC401;

/// <summary>Three friends slide and line up. The child finds out who belongs to them.</summary>
public sealed class LC401_Stage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float Apart = 1.5f, WayIn = 420, WayOut = 1700, LeaveSeconds = 2, PopSeconds = 0.5f;

    public Slide slide = null!;

    /// <summary>Who slides, from the last place in the line to the first.</summary>
    public SkeletonRenderer[] friends = [];

    /// <summary>Who belongs to them, and the mark that stands there until the child knows it.</summary>
    public SkeletonRenderer fourth = null!;
    public QuestionMark questionMark = null!;

    public string hi = "", question = "", smile = "";

    private ParticleSystem _clear = null!;

    private SkeletonRenderer[] All => [fourth, .. friends];

    Node IShowsOnCard.OnCard => slide.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        _clear = Node.Effect(Particles.Clear);
        foreach (var friend in All)
            friend.Node.IsSwitchedOn = false;
        foreach (var shown in friends.Select(static friend => friend.Node).Append(questionMark.Node))
            OnlyShown.Add(shown, LC401_SoundKey.together);
    }

    protected override async Task Appear()
    {
        await Pause(1);
        // Only at first it comes with the question.
        questionMark.Node.IsSwitchedOn = !IsFirstStage;
        var greeting = Say(hi);
        var last = Task.CompletedTask;
        foreach (var friend in friends)
        {
            last = Use(friend);
            await Pause(Apart);
        }
        await last;
        await greeting;
        if (IsFirstStage)
        {
            SoundLoader.PlaySfxFromKey(LC401_SoundKey.ld405_01_pop);
            questionMark.Ask();
        }
        BeginTask(question, [.. friends.Select(static friend => friend.Node)]);
        await ShowChoices(LC401_SoundKey.mo523_01_smalldrop);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC401_SoundKey.lc401_01_fail);
        choice.SayNo();
        questionMark.Shake();
        foreach (var friend in friends)
            friend.State.PlayOnce("wrong");
        await Say(reasons[choice]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC401_SoundKey.success01);
        HideOthers(choice);
        choice.Pulse();
        Burst(choice);
        await questionMark.Go();
        choice.ExFadeActive(false, 0.5f);
        fourth.Node.PopUp(PopSeconds);
        _clear.PlayOnce(fourth.Node.Position);
        foreach (var friend in All)
            friend.State.PlayOnce("correct");
        await Explain(smile, [.. All.Select(static friend => friend.Node)]);
        if (!IsLastStage)
            await Leave();
    }

    /// <summary>Comes to the steps, climbs up, slides down and lines up.</summary>
    private async Task Use(SkeletonRenderer friend)
    {
        var (place, order) = (friend.Node.Position, friend.SortingOrder);
        friend.Node.IsSwitchedOn = true;
        friend.Node.Position = slide.At(slide.Look.Foot) - new Vector3(WayIn, 0, 0);
        await Walk(friend, slide.At(slide.Look.Foot));
        await slide.Climb(friend);
        SoundLoader.PlaySfxFromKey(LC401_SoundKey.lc401_01_slide);
        await slide.Descend(friend);
        friend.SortingOrder = order;
        await Walk(friend, place);
    }

    private Task Walk(SkeletonRenderer friend, Vector3 to) => friend.Go(to, Gait.Run, Lifetime.Token);

    private Task Leave()
    {
        foreach (var friend in All)
            friend.GoBy(WayOut, Gait.Run, Visit).Forget();
        return Pause(LeaveSeconds);
    }
}
