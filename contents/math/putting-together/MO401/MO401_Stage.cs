/*
 * Runs one round of the flower game, mostly through events. Run gives the task and returns; from
 * then on a drop goes to Judge, and a bunch that has settled goes to PutIn, which stands its
 * flowers in the vase and has Count show and say the number. Once no bunch is left outside, Finish
 * explains the sum, counts the flowers one by one and completes the stage. The list _flowers holds
 * what is in the vase and is shared by PutIn, Count, Answer and Shake.
 */
namespace Tovana.Contents.Math.MO401;

/// <summary>The child puts two bunches into a vase, and sees how many flowers they are together.</summary>
public sealed class MO401_Stage : AskingStage
{
    /// <summary>
    /// Neck and Heads are heights in the vase's own space. A flower's head is 268 above the end of
    /// its stem, so with the stem at 20 an upright one is at 288, close to Heads, where the effects
    /// start.
    /// </summary>
    private const float StandSeconds = 0.4f, SmellSeconds = 8.5f, CountSeconds = 0.7f, GladSeconds = 1.3f, ShakeSeconds = 1, Neck = 20, Heads = 290, SparkleSeconds = 2.4f, SparkleLife = 0.6f;

    /// <summary>How the first, the second and the third flower lean.</summary>
    private static readonly float[] s_leaning = [22, -22, 0];

    /// <summary>Rises from the flowers while Dozo smells them.</summary>
    private static readonly ParticleSettings s_scent = Particles.Hearts with { Loops = true, Rate = 3 };

    private static readonly ParticleSettings s_sparkle = Particles.SmallTwinkle with { Loops = true, Rate = 14 };

    public SkeletonRenderer dozo = null!;
    public MO401_DragUnit[] dragUnits = [];

    /// <summary>The vase.</summary>
    public DropPlace vessel = null!;

    /// <summary>How many flowers are in the vase.</summary>
    public Node conversation = null!;

    public TextRenderer numberTotal = null!;

    /// <summary>The keys of the sum, and of what Dozo says of the flowers.</summary>
    public string sum = "", thanks = "";

    private readonly List<Node> _flowers = [];
    private double _answeredUntil;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override Task Run()
    {
        GiveTask(task, [.. dragUnits.Select(static bunch => bunch.Node), vessel.Node]);
        var sighs = 0;
        // The count of sighs makes the two moves take turns: smile at 0, curious at 1, smile at 2.
        // It is not awaited, so it goes on beside the game.
        Sigh(() => dozo.State.PlayOnce(sighs++ % 2 == 0 ? "smile" : "curious")).Forget();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        conversation.IsSwitchedOn = false;
        WhenTapped(vessel.Node, Answer);
        foreach (var bunch in dragUnits)
        {
            bunch.WatchedBy(dozo);
            bunch.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO401_SoundKey.mo401_01_pickup);
                bunch.number.IsSwitchedOn = false;
            };
            // The sign comes back only when the bunch returns to its place. Once the bunch is in
            // the vase it stays hidden, and the bubble shows the number instead.
            bunch.CameHome += () => bunch.number.IsSwitchedOn = true;
            bunch.Dropped += drop => Judge(drop.IsRight);
            bunch.Settled += () => PutIn(bunch).Forget();
        }
    }

    /// <summary>
    /// Only gives the verdict; the flowers move later, when Settled calls PutIn. After a miss, just
    /// the bunches that are still outside the vase swell.
    /// </summary>
    private void Judge(bool isRight)
    {
        if (isRight)
        {
            CloseTurn();
            Hit();
            return;
        }
        MissAndHelp(MO401_SoundKey.lc401_01_fail, dozo, MO401_SoundKey.kr_m_py_05_05);
        SwellForHelp(dragUnits.Where(static unit => unit.Place is null).Select(static unit => unit.Node));
    }

    private async Task PutIn(MO401_DragUnit bunch)
    {
        SoundLoader.PlaySfxFromKey(MO401_SoundKey.mo401_02_smalldrop);
        foreach (var flower in bunch.flowers)
        {
            // The number of flowers already inside picks the angle, so this must be read before
            // the flower is added. If a single flower went in first, it leans by 22, and a bunch
            // of two after it by -22 and 0.
            var leaning = s_leaning[_flowers.Count];
            // The new parent comes first because the goals of the move and the turn are given in
            // the vase's space. A lean of 22 puts the stem's end at x -13.2, one of -22 at 13.2.
            flower.SetParent(vessel.Node);
            flower.MoveLocalTo(new Vector3(-leaning * 0.6f, Neck, 0), StandSeconds);
            flower.TurnLocalTo(leaning, StandSeconds);
            _flowers.Add(flower);
        }
        // A bunch without a place is still outside. As long as there is one, the round goes on
        // after the count; after the last bunch the end follows.
        if (dragUnits.Any(static unit => unit.Place is null))
        {
            await GoOn(() => Count(bunch));
            return;
        }
        await Count(bunch);
        await Finish();
    }

    private async Task Count(MO401_DragUnit bunch)
    {
        // Waits until the flowers have finished moving into the vase, which takes just as long.
        await Pause(StandSeconds);
        Shake();
        vessel.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(MO401_SoundKey.mn611_04_chimeup);
        if (!conversation.IsSwitchedOn)
        {
            SoundLoader.PlaySfxFromKey(MO401_SoundKey.ls602_01_success);
            SoundLoader.PlaySfxFromKey(MO401_SoundKey.mo401_06_pop);
        }
        numberTotal.Text = $"{_flowers.Count}";
        PopUp(conversation);
        dozo.State.PlayOnce("correct");
        // The bubble shows all that are in the vase, so the second bunch is heard as what it adds.
        var isMore = _flowers.Count > bunch.flowers.Length;
        // With a bunch of one in the vase and two added, there are 3 flowers against a bunch of 2,
        // so TwoMore is said. The last case stands for two, the largest bunch in s_rounds.
        await Say((bunch.flowers.Length, isMore) switch
        {
            (1, false) => MO401_SoundKey.kr_m_na_11_01,
            (_, false) => MO401_SoundKey.kr_m_na_12_01,
            (1, true) => MO401_SoundKey.OneMore,
            _ => MO401_SoundKey.TwoMore,
        });
    }

    private async Task Finish()
    {
        await Say(MO401_SoundKey.mo401_05_marimba);
        dozo.LookAt(vessel.Node);
        dozo.State.Set(0, "smell", loop: true);
        // Not awaited: the hearts rise while the sum is explained.
        vessel.Node.Effect(s_scent, at: new(0, Heads), order: 45).PlayOnce(seconds: SmellSeconds);
        // Goes by bunch, left before right, whereas _flowers has the order in which the child put
        // them in.
        Node[] inOrder = [.. dragUnits.SelectMany(static bunch => bunch.flowers)];
        await ExplainGroups(sum, [.. dragUnits.Select(static bunch => bunch.flowers), [conversation]]);
        Shake();
        await Pause(0.6f);
        foreach (var (i, flower) in inOrder.Index())
        {
            flower.Pulse(1.2f, 0.6f);
            SpokenNumber.Say(i + 1);
            await Pause(CountSeconds);
        }
        await Pause(0.6f);
        dozo.LookAt(null);
        dozo.State.PlayOnce("smile");
        foreach (var flower in inOrder)
            flower.Pulse(1.2f, 1);
        conversation.Pulse(1.5f, 1);
        await Say(thanks);
        SoundLoader.PlaySfxFromKey(MO401_SoundKey.mo401_12_clap);
        dozo.State.PlayOnce("correct");
        await Pause(GladSeconds);
        dozo.State.Set(0, "clear", loop: true);
        await CompleteStage(MO401_SoundKey.mn401_02_stageclear);
    }

    /// <summary>Only flowers clink in their glass, and as long as they sparkle another touch changes nothing.</summary>
    private void Answer()
    {
        // The time is set only by a touch that was answered, so touches in between don't make the
        // wait longer.
        if (_flowers.Count == 0 || Game.Clock.Time < _answeredUntil)
            return;
        _answeredUntil = Game.Clock.Time + SparkleSeconds;
        Shake();
    }

    private void Shake()
    {
        SoundLoader.PlaySfxFromKey(MO401_SoundKey.mo401_10_glassclink);
        vessel.Node.Pulse(1.05f);
        // It plays for 1.8 seconds, and the 0.6 left for the last sparkles make up the 2.4 that
        // Answer waits.
        if (_flowers.Count > 0)
            vessel.Node.Effect(s_sparkle, at: new(0, Heads), order: 45).PlayOnce(seconds: SparkleSeconds - SparkleLife);
        foreach (var flower in _flowers)
            flower.PunchTurn(8, ShakeSeconds);
    }
}
