namespace Tovana.Modules.Common.Plavo.Phase;

/// <summary>A stage of phases, of which at most one is seen.</summary>
public class PlavoPhaseChanger : StageBase, IKnowsNextMoves
{
    /// <summary>No phase.</summary>
    public const int None = -1;

    public IReadOnlyList<PlavoPhase> phases = [];

    private readonly ObservableValue<int> _phase = new(None);

    public PlavoPhase? CurrentPhaseObject { get; private set; }

    /// <summary>The number of the phase; told after the phase has begun.</summary>
    public ReadOnlyReactiveProperty<int> Phase => _phase;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? CurrentPhaseObject?.NextMoves() ?? [] : [];

    /// <summary>Leaves the phase, and begins another one. A number that no phase has only leaves.</summary>
    public void ChangePhase(int phase, object? data = null)
    {
        if (phase == _phase.CurrentValue)
            return;
        ExitIfHasCurrentPhase();
        if (phase >= 0 && phase < phases.Count)
        {
            CurrentPhaseObject = phases[phase];
            CurrentPhaseObject.Enter(data);
        }
        _phase.Value = phase;
    }

    public void ExitIfHasCurrentPhase()
    {
        CurrentPhaseObject?.OnExit();
        CurrentPhaseObject = null;
    }

    internal ClickableObject Listen(Node thing, Action call) => WhenTapped(thing, call);

    protected override void OnCreate()
    {
        foreach (var phase in phases)
        {
            phase.phaseChanger = this;
            phase.Node.IsSwitchedOn = phase == CurrentPhaseObject;
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _phase.Dispose();
    }
}
