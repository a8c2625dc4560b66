namespace Tovana.Modules.Common.Plavo.Phase;

/// <summary>One state of a stage that has several: it is seen while its turn lasts, and may come again.</summary>
public class PlavoPhase : Component, INeedShareData
{
    /// <summary>What it has to do with only until it is left.</summary>
    protected readonly CompositeDisposable compositeDisposable = [];

    protected ShareData? shareData;

    private CancellationTokenSource? _visit;

    public PlavoPhaseChanger phaseChanger { get; internal set; } = null!;

    /// <summary>Whether it was seen before.</summary>
    public bool IsFirstEnter { get; private set; }

    /// <summary>Ends when the phase is left, and begins anew when it comes again.</summary>
    protected CancellationToken Visit => (_visit ??= CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token)).Token;

    /// <summary>What would be right now, while the child's turn is open.</summary>
    public virtual IEnumerable<Move> NextMoves() => [];

    public void LinkShareData(ShareData share) => shareData = share;

    /// <summary>Hands over to another phase.</summary>
    protected void ChangePhase(int phase, object? data = null) => phaseChanger.ChangePhase(phase, data);

    /// <summary>Speaks a line to its end. Like <see cref="Pause"/> it ends the caller when the phase is left.</summary>
    protected Task Say(string line) => SoundLoader.Say(line, Visit);

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Visit);

    /// <summary>Calls this whenever the child taps a thing in its turn.</summary>
    protected ClickableObject WhenTapped(Node thing, Action call) => phaseChanger.Listen(thing, call);

    protected virtual void OnFirstEnter(object? data) { }

    protected virtual void OnNotFirstEnter(object? data) { }

    internal void Enter(object? data)
    {
        Node.IsSwitchedOn = true;
        var isFirst = !IsFirstEnter;
        IsFirstEnter = true;
        if (isFirst)
            OnFirstEnter(data);
        else
            OnNotFirstEnter(data);
    }

    /// <summary>Derived phases clean up before they call this.</summary>
    protected internal virtual void OnExit()
    {
        BreakOff();
        Node.IsSwitchedOn = false;
        compositeDisposable.Clear();
    }

    /// <summary>Ends whatever the phase does now, and lets it do something else.</summary>
    protected void BreakOff()
    {
        _visit?.Cancel();
        _visit = null;
    }

    protected override void OnDestroy() => compositeDisposable.Dispose();
}
