namespace Tovana.Modules.Maps;

/// <summary>Some ways lead on, each marked by a gate. The child finds the right one, and the hero walks there.</summary>
public abstract class ForkStage : AskingStage, IKnowsNextMoves
{
    /// <summary>Each way takes as long, also one with a corner.</summary>
    private const float WalkSeconds = 2;

    public SkeletonRenderer hero = null!;

    /// <summary>The number of the gate that leads on.</summary>
    public int answer;

    /// <summary>Where the ways up and down begin.</summary>
    public float firstLegX;

    protected abstract IReadOnlyList<Gate> Gates { get; }

    protected Gate Answer => Gates.First(gate => gate.Number == answer);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Answer.Node)] : [];

    protected override Task Run()
    {
        foreach (var gate in Gates)
            WhenTapped(gate.Node, () => (gate == Answer ? GoOn(gate) : Fail(gate)).Forget());
        return Begin();
    }

    protected override void OnCreate()
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Screen.Height / 2);
    }

    /// <summary>Says the task, and opens the turn.</summary>
    protected abstract Task Begin();

    /// <summary>Answers a tap on a gate that doesn't lead on.</summary>
    protected abstract Task Fail(Gate gate);

    /// <summary>Tells why this gate is right, and leads the hero there.</summary>
    protected abstract Task Pass(Gate gate);

    /// <param name="stop">Where the hero stops, seen from the gate.</param>
    /// <param name="stepKey">The sound of each step.</param>
    protected async Task WalkTo(Gate gate, Vector2 stop, string stepKey)
    {
        var (way, goal) = (hero.Node.LocalPosition.Y, gate.Node.LocalPosition);
        if (gate.Target == Gate.Arrow.RIGHT)
        {
            await hero.Walk(new(goal.X + stop.X, way), stepKey, Visit, WalkSeconds);
            return;
        }
        await hero.Walk(new(firstLegX, way), stepKey, Visit, WalkSeconds / 2);
        await hero.Walk(new(firstLegX, goal.Y + stop.Y), stepKey, Visit, WalkSeconds / 2);
    }

    private async Task GoOn(Gate gate)
    {
        CloseTurn();
        Hit();
        await Pass(gate);
        CompleteStage();
    }
}
