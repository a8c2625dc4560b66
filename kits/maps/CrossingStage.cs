namespace Tovana.Modules.Maps;

/// <summary>Each way is closed by a gate. The child finds the one that belongs to what the hero thinks of, and it opens.</summary>
public abstract class CrossingStage : ForkStage
{
    private const float BeforeGate = 235;

    private static readonly string[] s_sorry = ["wrong", "curious"];

    /// <summary>What the hero thinks of.</summary>
    public Node bubble = null!;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    protected abstract CrossingSounds Sounds { get; }

    protected sealed override IEnumerable<Node> Choices => Gates.Select(static gate => gate.Node);

    protected override void OnCreate()
    {
        base.OnCreate();
        bubble.IsSwitchedOn = false;
    }

    /// <summary>What is said before the hero has his question.</summary>
    protected virtual Task Welcome() => Pause(0.5f);

    /// <summary>The key of what is said of his question when it is seen, before he asks it.</summary>
    protected virtual string Introduction => "";

    /// <summary>What is heard of the right gate before the hero is glad.</summary>
    protected virtual Task Confirm()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        return Task.CompletedTask;
    }

    /// <summary>Tells why this gate is right.</summary>
    protected virtual Task Prove(Gate gate) => Explain(sum, [.. gate.Signs, bubble]);

    protected sealed override async Task Begin()
    {
        await Welcome();
        SoundLoader.PlaySfxFromKey(Sounds.Appear);
        PopUp(bubble);
        await Pause(1);
        TellAndAsk(Introduction, task, [bubble, .. Choices]);
    }

    /// <summary>The next gate can be tried as soon as this one lies still.</summary>
    protected sealed override Task Fail(Gate gate)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        hero.State.PlayOnce(Game.Random.Pick(s_sorry));
        gate.Node.SayNo();
        return MissAndReply(async () =>
        {
            await Explain(gate.Told, gate.Signs);
            // The hand that shows the right one needn't wait for that.
            if (!NeedsHelp)
                await Say(Sounds.Closed);
        });
    }

    protected sealed override async Task Pass(Gate gate)
    {
        await Confirm();
        hero.State.Set(0, "correct", loop: true);
        foreach (var other in Gates.Where(other => other != gate))
            other.HideSigns();
        await Pause(MathF.Max(1, hero.Call(Cry.Joy)));
        await Prove(gate);
        bubble.IsSwitchedOn = false;
        await WalkTo(gate, new(-BeforeGate, gate.Target == Gate.Arrow.UP ? -BeforeGate : BeforeGate / 2), Sounds.Step);
        // It opens before whoever has come.
        SoundLoader.PlaySfxFromKey(Sounds.Open);
        gate.Open();
        await Say(Sounds.Found[Index % Sounds.Found.Count]);
        hero.State.Set(0, "correct", loop: true);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(gate.Node.Position);
        await RingOut(Sounds.Clear, 1);
    }
}
