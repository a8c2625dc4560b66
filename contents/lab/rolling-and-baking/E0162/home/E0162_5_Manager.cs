using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E0162;

/// <summary>Papa bear walks in his sleep, just as the arrows say, from gate to gate.</summary>
public sealed class E0162_5_Manager : TileWalkStage
{
    private const float CheerSeconds = 0.6f, JoySeconds = 5, Paleness = 0.35f;

    private int _shown;

    /// <summary>The key of what is said at the gate.</summary>
    public string clear = "";
    public ParticleSystem clearEffect = null!;

    /// <summary>Is seen behind the last gate, for the whole way. Null at the others.</summary>
    public ParticleSystem? joy;

    /// <summary>The gate at the end, when papa bear has come to it.</summary>
    public Picture openGate = null!;

    public E0162_5_Manager() => (moving, stumble, falseStep, keepsRight, mayGoBack) = (E0162_SoundKey.steps, E0162_SoundKey.blockfail, 0.5f, true, true);

    protected override float StepSeconds => 1.5f;

    /// <summary>All slots are full when he walks: only who has gone back doesn't come to the gate.</summary>
    protected override string WhyNot => Fault == WalkFault.TooShort ? Coding_SoundKey.WentBack : base.WhyNot;

    /// <summary>Pale arrows in these slots: the child lays the same ones over them.</summary>
    public void ShowSteps(Range steps)
    {
        var slots = ((PlavoCodingSlotController)codingController).slotContainer.slots;
        foreach (var (slot, step) in slots.Zip(answer).Take(steps).Skip(_shown))
            slot.Node.Picture(Arrow((Direction)step.Command), default, 84, order: -14).Color = Color.White.WithAlpha(Paleness);
        _shown = Math.Max(_shown, steps.End.GetOffset(answer.Count));
    }

    /// <summary>What stays in sight is also in the slots.</summary>
    protected override void OnAnswerShown()
    {
        if (codingHintData is { codingHintButton.HintObjectAlwaysShowingTrigger: true })
            ShowSteps(..);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        SleepWalk.CloseEyes(Figure!);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.smalldown);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.gate);
        clearEffect.PlayOnce(goal.Position);
        var gate = goal.Get<SpriteRenderer>()!;
        gate.Sprite = new Sprite(openGate) { PixelsPerUnit = gate.Sprite!.PixelsPerUnit };
        await Say(clear);
        if (joy is not null)
        {
            SoundLoader.PlaySfxFromKey(E0162_SoundKey.clear);
            joy.PlayOnce();
        }
        await Pause(joy is null ? CheerSeconds : JoySeconds);
    }
}
