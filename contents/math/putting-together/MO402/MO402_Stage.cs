
namespace Tovana.Contents.Math.MO402.Script;

/// <summary>Toys jump into a box from two sides. The child taps the bell with their number, and it rings as many times.</summary>
public sealed class MO402_Stage : AskingStage
{
    private const float JumpSeconds = 1, JumpHeight = 260, RingSeconds = 0.5f, SwellSeconds = 0.8f, HopHeight = 90, HopSeconds = 0.4f, HopsApart = 0.8f, StepSeconds = 1.5f, LiftHeight = 45, FarAway = 900;

    /// <summary>The friend to whom the box belongs.</summary>
    public SkeletonRenderer curCha = null!;

    /// <summary>The toys on the left, and those on the right, where they wait beside the box.</summary>
    public Node[][] outObjs = [];

    /// <summary>Where each of them lies in the box.</summary>
    public Vector2[] boxPlaces = [];

    public Node[] bellUnits = [];
    public AnswerRow answers = null!;

    /// <summary>The keys of what the friend says, at first and after a wrong answer, and of the sum.</summary>
    public string opening = "", wrong = "", sum = "";

    private IEnumerable<Node> Toys => outObjs.SelectMany(static group => group);

    protected override float SecondsAfterMistake => 1;

    protected override bool RingsAtEnd => true;

    private Node RightBell => bellUnits[boxPlaces.Length - 1];

    protected override async Task Run()
    {
        await Pause(1.7f);
        SoundLoader.PlayFromKey(MO402_SoundKey.mo402_06_gettoy);
        foreach (var (side, group) in outObjs.Index())
            foreach (var toy in group)
            {
                toy.JumpTo(toy.LocalPosition + new Vector3(side == 0 ? FarAway : -FarAway, 0, 0), JumpHeight / 2, 1, hops: 2);
                toy.TurnLocalTo(0, 1);
            }
        await Pause(1);
        await Say(opening);
        var inside = 0;
        foreach (var group in outObjs)
        {
            curCha.State.PlayOnce("throw");
            foreach (var toy in group)
                toy.JumpTo(boxPlaces[inside++], JumpHeight, JumpSeconds);
            await Pause(JumpSeconds);
            SoundLoader.PlayFromKey(MO402_SoundKey.mo680_01_inbox);
            await Say(group.Length == 1 ? MO402_SoundKey.kr_m_na_11_01 : MO402_SoundKey.kr_m_na_12_01);
            await Pause(0.4f);
        }
        await answers.Rise();
        // All alike: nothing tells which one is right.
        foreach (var bell in bellUnits)
            bell.Effect(Particles.SmallTwinkle, order: 45).PlayOnce();
        GiveTask(task);
        Sigh(() => curCha.State.PlayOnce("curious")).Forget();
        await Find(answers, why: wrong, react: _ =>
        {
            SoundLoader.PlayFromKey(MO402_SoundKey.mo402_04_bellfail);
            curCha.State.PlayOnce("wrong");
            SwellForHelp(RightBell);
            ShowToys().Forget();
        });
        await Clear();
    }

    protected override void OnCreate()
    {
        answers.Set(bellUnits, 330, bell => bell == RightBell);
        foreach (var (side, group) in outObjs.Index())
            foreach (var toy in group)
            {
                toy.LocalPosition += new Vector3(side == 0 ? -FarAway : FarAway, 0, 0);
                // They turn somersaults on their way.
                toy.LocalAngles = new(0, 0, 180);
            }
    }

    /// <summary>The toys swell one after the other while the friend asks the child to count them.</summary>
    private async Task ShowToys()
    {
        foreach (var toy in Toys)
        {
            await Pause(SwellSeconds);
            toy.Pulse(1.25f, SwellSeconds);
        }
    }

    private async Task Clear()
    {
        SoundLoader.PlayFromKey(MO402_SoundKey.mo402_05_bellsuccess);
        SoundLoader.PlayFromKey(MO402_SoundKey.mo402_07_clap_02);
        Burst(RightBell);
        RightBell.PunchTurn(24, RingSeconds);
        RightBell.Pulse(1.2f, SwellSeconds);
        curCha.State.PlayOnce("correct");
        await Pause(1);
        await ExplainGroups(sum, outObjs);
        await Pause(0.3f);
        foreach (var (i, toy) in Toys.Index())
        {
            toy.JumpTo(toy.LocalPosition, HopHeight, HopSeconds);
            await Pause(MathF.Max(HopsApart, SpokenNumber.Say(i + 1)));
        }
        var rung = Ring();
        await Pause(StepSeconds);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Task.WhenAll(rung, Pause(StepSeconds));
        LiftBell(false);
        curCha.State.PlayOnce("clear");
        SoundLoader.PlayFromKey(MO402_SoundKey.mo402_07_clap_02);
        await Pause(StepSeconds);
        await CompleteStage(MO402_SoundKey.mn401_02_stageclear);
    }

    private void LiftBell(bool isUp)
    {
        answers.Node.MoveLocalYTo(answers.Node.LocalPosition.Y + (isUp ? LiftHeight : -LiftHeight), 0.2f);
        RightBell.ScaleTo(isUp ? 1.4f : 1, 0.2f);
    }

    /// <summary>The bell comes up, and rings as many times as there are toys.</summary>
    private async Task Ring()
    {
        LiftBell(true);
        await Pause(0.2f);
        foreach (var _ in boxPlaces)
        {
            SoundLoader.PlayFromKey(MO402_SoundKey.mo402_05_bellsuccess);
            Burst(RightBell);
            RightBell.PunchTurn(24, RingSeconds);
            await Pause(RingSeconds * 1.2f);
        }
    }
}
