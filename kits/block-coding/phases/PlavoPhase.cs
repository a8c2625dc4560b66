namespace Tovana.Modules.Common.Plavo.Phase;

/// <summary>One state of a stage that has several: it is seen while its turn lasts, and may come again.</summary>
public class PlavoPhase : Component, INeedShareData
{
    /// <summary>What it has to do with only until it is left.</summary>
    protected readonly CompositeDisposable compositeDisposable = [];

    protected ShareData? shareData;

    public PlavoPhaseChanger phaseChanger { get; internal set; } = null!;

    /// <summary>Whether it was seen before.</summary>
    public bool IsFirstEnter { get; private set; }

    public void LinkShareData(ShareData share) => shareData = share;

    /// <summary>Hands over to another phase.</summary>
    protected void ChangePhase(int phase, object? data = null) => phaseChanger.ChangePhase(phase, data);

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
        Node.IsSwitchedOn = false;
        compositeDisposable.Clear();
    }

    protected override void OnDestroy() => compositeDisposable.Dispose();
}
