using Tovana.Modules.Asking;

namespace Tovana.Modules.Maps;

/// <summary>Some ways lead on, each behind a gate. The child finds the gate that belongs to what the hero thinks of, and he walks there.</summary>
public abstract class CrossingStage : AskingStage, IKnowsNextMoves
{
    private const float BeforeGate = 235;

    public SkeletonRenderer hero = null!;

    /// <summary>What the hero thinks of.</summary>
    public Node bubble = null!;

    /// <summary>The number of the gate that leads on.</summary>
    public int answer;

    /// <summary>Where the ways up and down begin.</summary>
    public float firstLegX;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    protected abstract IReadOnlyList<Gate> Gates { get; }

    protected abstract CrossingSounds Sounds { get; }

    protected sealed override IEnumerable<Node> Choices => Gates.Select(static gate => gate.Node);

    private Gate Answer => Gates.First(gate => gate.Number == answer);

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var gate in Gates)
            WhenTapped(gate.Node, () => (gate == Answer ? ClearStage(gate) : Fail(gate)).Forget());
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Answer.Node)] : [];

    protected override void OnCreate()
    {
        bubble.IsSwitchedOn = false;
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Screen.Height / 2);
    }

    /// <summary>What is said before the hero has his question.</summary>
    protected virtual Task Welcome() => Pause(0.5f);

    /// <summary>Tells why this gate is right.</summary>
    protected virtual Task Prove(Gate gate) => Explain(sum, [.. gate.Signs, bubble]);

    private async Task Begin()
    {
        await Welcome();
        SoundLoader.PlaySfxFromKey(Sounds.Appear);
        PopUp(bubble);
        await Pause(0.5f);
        await Explain(task, [bubble, .. Choices]);
        OpenTurn();
    }

    private Task Fail(Gate gate)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        hero.State.PlayOnce("wrong");
        gate.Node.ShakePlace(new(18, 0), 0.6f);
        return TryAgain(Answer.Node, Sounds.Closed);
    }

    private async Task ClearStage(Gate gate)
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        hero.State.Set(0, "correct", loop: true);
        foreach (var other in Gates.Where(other => other != gate))
            other.HideSigns();
        await Pause(0.6f);
        await Say(Sounds.Found);
        await Prove(gate);
        await Pause(0.3f);
        bubble.IsSwitchedOn = false;
        await WalkTo(gate);
        SoundLoader.PlaySfxFromKey(Sounds.Open);
        gate.Open();
        hero.State.Set(0, "correct", loop: true);
        await Pause(0.8f);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(gate.Node.Position);
        await Say(Sounds.Clear);
        await Pause(0.5f);
        CompleteStage();
    }

    private async Task WalkTo(Gate gate)
    {
        var (start, goal) = (hero.Node.LocalPosition, gate.Node.LocalPosition);
        if (gate.Target == Gate.Arrow.RIGHT)
        {
            await Walk(new(goal.X - BeforeGate, start.Y));
            return;
        }
        await Walk(new(firstLegX, start.Y));
        await Walk(new(firstLegX, goal.Y + (gate.Target == Gate.Arrow.UP ? -BeforeGate : BeforeGate / 2)));
    }

    private Task Walk(Vector2 to) => hero.Walk(to, Sounds.Step, Visit);
}
