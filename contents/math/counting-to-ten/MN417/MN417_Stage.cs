namespace Tovana.Contents.Math.MN417.Script;

/// <summary>Lights in the dark: the child counts them, and touches the star with their number.</summary>
public sealed class MN417_Stage : CustomShareDataStage<MN417_ShareData>, IKnowsNextMoves
{
    private const float StarsBelow = 500, SizeInSky = 0.7f, Sinks = 30, FlySeconds = 2;

    public MN417_Item[] items = [];

    /// <summary>The answers; the right one is among them.</summary>
    public Node[] stars = [];
    public Node correctStar = null!;

    /// <summary>The keys of the question, of the right answer, and of the number.</summary>
    public string question = "", answered = "", number = "";

    protected override IEnumerable<Node> Choices => stars;

    protected override float SecondsAfterMistake => 0;
    protected override bool RingsAtEnd => true;

    /// <summary>Who counts first is on its way, too.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true }
        ? [new Move.Tap(correctStar), .. items.Where(static item => !item.IsCounted).Select(static item => new Move.Tap(item.Node))] : [];

    protected override async Task Run()
    {
        foreach (var item in items)
            WhenTapped(item.Node, () => Count(item));
        Node.Add<CountingFinger>(finger => finger.left = () => items.Where(static item => !item.IsCounted).Select(static item => item.Node));
        foreach (var star in stars)
            WhenTapped(star, () => Answer(star));
        WhenTapped(customShareData.dozo.Node, () =>
        {
            SoundLoader.PlaySfxFromKey(MN417_SoundKey.dozo_touch);
            Dozo("touch");
        });
        if (IsFirstStage)
        {
            Dozo("greeting");
            await Say(MN417_SoundKey.kr_com_py_14);
        }
        foreach (var star in stars)
            star.MoveBy(new(0, StarsBelow), 0.5f).Ease(Ease.OutBack);
        await Pause(0.5f);
        foreach (var item in items)
            item.Grow();
        await Pause(1.3f);
        foreach (var item in items)
            item.LightUp();
        await Say(MN417_SoundKey.mn417_lighton_3);
        GiveTask(question);
    }

    protected override void OnCreate()
    {
        foreach (var star in stars)
            star.LocalPosition -= new Vector3(0, StarsBelow, 0);
    }

    private void Count(MN417_Item item)
    {
        // Whoever counts isn't told the task again.
        Interact!.ClickInteraction();
        var isNew = !item.IsCounted;
        item.Touch();
        if (isNew)
            SpokenNumber.Say(items.Count(static item => item.IsCounted));
        else
            SoundLoader.PlayFromKeyIfNonePlaying(WhyNot());
    }

    private void Answer(Node star)
    {
        Node.Get<CountingFinger>()!.Stop();
        if (star == correctStar)
        {
            Interact!.CanInteract = false;
            Hit();
            Finish().Forget();
            return;
        }
        star.SayNo();
        Dozo("wrong");
        SoundLoader.PlaySfxFromKey(MN417_SoundKey.mn417_wrong_1);
        MissAndReply(WhyNot()).Forget();
        SwellForHelp(correctStar);
    }

    private string WhyNot()
    {
        var counted = items.Count(static item => item.IsCounted);
        // Whoever has counted them all only doesn't know how the number is written; whoever has left some out believes that those were all.
        return counted == items.Length ? MN417_SoundKey.Counted.Of(counted) : counted > 0 ? MN417_SoundKey.CountRest : MN417_SoundKey.CountAll;
    }

    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(answered);
        Burst(correctStar);
        Dozo("correct");
        foreach (var (i, item) in items.Index())
        {
            item.IsCounted = false;
            item.Shine(Colors.Eight[i % Colors.Eight.Count]);
            item.Node.Pulse(1.2f, 0.5f);
        }
        await Pause(1);
        var trail = customShareData.starParticle;
        trail.Node.Parent = correctStar;
        trail.Node.LocalPosition = default;
        trail.PlayOnce(seconds: 2);
        SoundLoader.PlaySfxFromKey(MN417_SoundKey.mn417_starmove_1);
        correctStar.MoveTo(customShareData.startSlot.Position + new Vector3(0, Sinks, 0), FlySeconds).Ease(Ease.InOutBack);
        correctStar.ScaleTo(SizeInSky, FlySeconds);
        await Pause(FlySeconds);
        SoundLoader.PlaySfxFromKey(MN417_SoundKey.mn417_starfall_4);
        correctStar.MoveBy(new(0, -Sinks), 5).Ease(Ease.OutQuad);
        await Pause(1);
        correctStar.Pulse(1.3f, 1);
        await CountLights();
        trail.Node.Parent = customShareData.Node;
        await CompleteStage(MN417_SoundKey.mn417_nextstage_3);
    }

    private Task CountLights() => Explain(number, [.. items.Select(static item => item.Node)]);

    private void Dozo(string animation) => customShareData.dozo.State.PlayOnce(animation);
}
