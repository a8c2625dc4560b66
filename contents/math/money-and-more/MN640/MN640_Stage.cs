namespace Tovana.Contents.Math.MN640;

/// <summary>Two trucks meet on a road. The one with the bigger number may drive on, and the child says which that is.</summary>
public sealed class MN640_Stage : ChoiceRound
{
    public MN640_Truck leftTruck = null!, rightTruck = null!;
    public ParticleSystem clearEffect = null!;

    /// <summary>Whether the trucks are still on their way; else they stand there already.</summary>
    public bool driveIn;

    /// <summary>The keys of the question, and of what is said about the answer.</summary>
    public string question = "", result = "";

    protected override bool RingsAtEnd => true;

    protected override IEnumerable<Node> Choices => [leftTruck.Node, rightTruck.Node];

    protected override Node Answer => Bigger.Node;

    protected override IEnumerable<SpriteRenderer> Marks => [leftTruck.ring, rightTruck.ring];

    private MN640_Truck Bigger => leftTruck.count > rightTruck.count ? leftTruck : rightTruck;
    private MN640_Truck Smaller => Bigger == leftTruck ? rightTruck : leftTruck;

    protected override void SetUp()
    {
        if (!driveIn)
            return;
        leftTruck.HideBehindEdge();
        rightTruck.HideBehindEdge();
    }

    protected override async Task Ask()
    {
        if (driveIn)
        {
            SoundLoader.PlaySfxFromKey(MN640_SoundKey.mn640_05_truckengine);
            await Task.WhenAll(leftTruck.Come(2.5f), rightTruck.Come(2.5f));
        }
        else
        {
            leftTruck.Stop();
            rightTruck.Stop();
        }
        SoundLoader.PlaySfxFromKey(MN640_SoundKey.mn640_06_truckair);
        // Whoever hasn't seen them come has to look at them first.
        await Pause(driveIn ? 0.7f : 2);
        GiveTask(question);
    }

    protected override void Refuse(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MN640_SoundKey.lc401_01_fail);
        choice.SayNo();
    }

    protected override async Task Celebrate()
    {
        const float Seconds = 2.5f, LastSeconds = 7.5f;
        SoundLoader.PlaySfxFromKey(MN640_SoundKey.ld409_03_success_02);
        clearEffect.PlayOnce(Bigger.Node.Position + new Vector3(0, 250, 0));
        Bigger.Node.Pulse(1.12f, 0.5f);
        await Pause(MathF.Max(1.5f, SpokenNumber.Say(Bigger.count)));
        await Explain(result, Bigger.Node, Smaller.Node);
        await Pause(0.5f);
        Bigger.Node.Pulse(1.15f, 0.5f);
        await Pause(MathF.Max(1, SpokenNumber.Say(Bigger.count)));
        SoundLoader.PlayFromKey(MN640_SoundKey.MakeWay);
        Bigger.Node.ScaleTo(1.1f, 0.3f);
        Smaller.LoseMove(Seconds);
        await Pause(0.8f);
        Bigger.Node.ScaleTo(1, 0.2f);
        await Pause(0.2f);
        SoundLoader.PlaySfxFromKey(MN640_SoundKey.mn640_08_truckstartup);
        // One sees the last winner go for as long as the child is praised.
        Bigger.WinMove(IsLastStage ? LastSeconds : Seconds);
        clearEffect.PlayOnce(Vector3.Zero);
        await RingOut(MN640_SoundKey.mn640_02_stageclear_02, 1.5f);
    }
}
