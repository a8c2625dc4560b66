namespace Tovana.Contents.Math.MO415.Script;

/// <summary>Bimo swims on until he meets animals. The child counts both groups and taps the ball with their number.</summary>
public sealed class MO415_Stage : AskingStage
{
    private const float Distance = 2400, SwimSeconds = 3, DiveSeconds = 2, FadeSeconds = 0.5f, CountSeconds = 1, High = 1100, AboveGround = 190, Lifted = 100, Below = 900, BallSeconds = 0.5f;

    private static readonly ParticleSettings s_bubbles = Particles.Bubbles with { Area = new(150, 0), Size = (18, 44), Rate = 9, Life = (0.8f, 1.6f) };

    /// <summary>The sea.</summary>
    public Panorama map = null!;

    public SkeletonRenderer bimo = null!;

    /// <summary>All animals, and the two groups that they form.</summary>
    public Node shoal = null!;

    public Node[] groups = [];

    /// <summary>Shows whom to count.</summary>
    public Node quizBubble = null!, counted = null!;

    /// <summary>Holds the balls with numbers.</summary>
    public Node balls = null!;

    /// <summary>The balls, and the one that says how many there are.</summary>
    public Node[] buttons = [];
    public Node rightButton = null!;

    /// <summary>The balls for whoever has counted one group only.</summary>
    public Node[] oneSide = [];

    /// <summary>The keys of the sum, and of what Bimo says when he swims on.</summary>
    public string sum = "", farewell = "";

    protected override bool KeepsMistakes => false;

    private IEnumerable<SkeletonRenderer> Animals => shoal.FindAll<SkeletonRenderer>();

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Dive();
        SoundLoader.PlaySfxFromKey(MO415_SoundKey.mm402_08_wave02);
        // Who lives there was just asked when he dived in.
        SoundLoader.PlayFromKey(IsFirstStage || Game.Random.Chance(0.5f) ? MO415_SoundKey.OnWeGo : MO415_SoundKey.WhoIsThere);
        Bubble(SwimSeconds);
        bimo.State.Set(0, "swim", loop: true);
        var start = map.Way;
        Tween.Between(0, Distance, SwimSeconds, way => map.Way = start + way).Ease(Ease.InOutQuad).On(map);
        shoal.MoveLocalTo(default(Vector3), SwimSeconds).Ease(Ease.InOutQuad);
        bimo.Node.MoveBy(new(0, AboveGround), SwimSeconds / 4);
        await Pause(SwimSeconds * 3 / 4);
        bimo.Node.MoveBy(new(0, -AboveGround), SwimSeconds / 4);
        await Pause(SwimSeconds / 4);
        bimo.State.Set(0, "idle", loop: true);
        PopUp(quizBubble);
        await Pause(0.4f);
        PopUp(counted);
        SoundLoader.PlaySfxFromKey(MO415_SoundKey.mo680_07_question);
        await balls.MoveBy(new(0, Below), BallSeconds).Ease(Ease.OutBack).Finished(Visit);
        // Whoever counts with a finger isn't told the task again.
        foreach (var animal in Animals)
        {
            WhenTapped(animal.Node, () =>
            {
                SoundLoader.PlaySfxFromKey(MO415_SoundKey.Counts);
                animal.Node.Pulse();
            });
            // Some want to bring both groups together.
            StaysHere(animal.Node, MO415_SoundKey.Stay);
        }
        GiveTask(task, groups);
        await Find(buttons, ball => ball == rightButton, WhyNot, Regret(MO415_SoundKey.c0361_12_blockfail, bimo) + (_ => SwellForHelp(rightButton)));
        await Clear();
    }

    protected override void OnCreate()
    {
        balls.LocalPosition -= new Vector3(0, Below, 0);
        quizBubble.IsSwitchedOn = counted.IsSwitchedOn = false;
        shoal.LocalPosition = new(Distance, 0, 0);
        if (IsFirstStage)
            bimo.Node.LocalPosition += new Vector3(0, High, 0);
    }

    /// <summary>The balls are in the order of their numbers.</summary>
    private string WhyNot(Node ball) => oneSide.Contains(ball) ? MO415_SoundKey.OneSide
        : Array.IndexOf(buttons, ball) < Array.IndexOf(buttons, rightButton) ? MO415_SoundKey.TooFew
        : MO415_SoundKey.TooMany;

    private async Task Dive()
    {
        await Pause(1.2f);
        SoundLoader.PlaySfxFromKey(MO415_SoundKey.mo410_watersplash_3);
        bimo.State.Set(0, "swim", loop: true);
        Bubble(DiveSeconds);
        await bimo.Node.MoveBy(new(0, -High), DiveSeconds).Ease(Ease.OutBack).Finished(Visit);
        bimo.State.PlayOnce("clear");
        await Say(MO415_SoundKey.kr_mo415_na_01);
    }

    /// <summary>Bubbles rise from him as long as he swims.</summary>
    private void Bubble(float seconds) => bimo.Node.Effect(s_bubbles, at: new(0, 160), order: 30).PlayOnce(seconds: seconds);

    private async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(MO415_SoundKey.c0362_10_success_02);
        foreach (var other in buttons.Where(ball => ball != rightButton))
            other.ExFadeActive(false, 1);
        await Pause(1);
        bimo.State.PlayOnce("correct");
        await rightButton.MoveLocalXTo(0, BallSeconds).Ease(Ease.InBack).Finished(Visit);
        await rightButton.MoveBy(new(0, Lifted), BallSeconds).Finished(Visit);
        await CountAloud(Animals.Select(static animal => animal.Node), apart: CountSeconds);
        await Pause(0.4f);
        await Explain(sum, [.. groups, rightButton]);
        await Pause(0.5f);
        quizBubble.ExFadeActive(false, FadeSeconds);
        rightButton.ExFadeActive(false, 1);
        foreach (var animal in Animals)
            animal.State.Set(0, "clear", loop: true);
        bimo.State.PlayOnce("clear");
        await Say(farewell);
        if (!IsLastStage)
        {
            Node.ExFadeActive(false, FadeSeconds);
            await Pause(FadeSeconds);
        }
        CompleteStage();
    }
}
