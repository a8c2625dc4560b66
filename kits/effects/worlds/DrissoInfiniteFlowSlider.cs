namespace Tovana.Modules.Common.Wendo;

/// <summary>Rows of things that pass by for ever: who arrives at the end comes again behind the last.</summary>
public sealed class DrissoInfiniteFlowSlider : Component
{
    public DrissoFlow[] flows = [];

    private bool _isRunning, _isPaused;
    private float _timeScale = 1;

    public void StartFlow() => _isRunning = true;

    public void StopFlow() => _isRunning = false;

    public void SetPauseFlow(bool val) => _isPaused = val;

    public void SetTimeScaleFlow(float val) => _timeScale = val;

    protected override void OnUpdate()
    {
        if (_isRunning && !_isPaused)
            foreach (var flow in flows)
                Move(flow, flow.speed * _timeScale * Game.Clock.Step);
    }

    private void Move(DrissoFlow flow, float way)
    {
        var arrived = new List<FlowTarget>();
        foreach (var target in flow.targets)
        {
            var rest = flow.endPos.Position - target.transform.Position;
            if (rest.Length() > way)
                target.transform.Position += rest * (way / rest.Length());
            else
                arrived.Add(target);
        }
        foreach (var target in arrived)
        {
            flow.targets.Remove(target);
            var (least, most) = (flow.lastTargetSidePosMin, flow.lastTargetSidePosMax);
            var gap = new Vector3(Pick(least.X, most.X), Pick(least.Y, most.Y), Pick(least.Z, most.Z));
            target.transform.Position = (flow.targets is [.., var last] ? last.transform.Position : target.transform.Position) + gap;
            flow.targets.Add(target);
            target.onReset?.Invoke();
        }
    }

    private float Pick(float least, float most) => least < most ? Game.Random.Range(least, most) : least;

    /// <summary>A row.</summary>
    /// <param name="speed">Units in a second.</param>
    /// <param name="endPos">Where all of them go.</param>
    /// <param name="lastTargetSidePosMin">How near to the last one another may come behind it, in each direction.</param>
    /// <param name="lastTargetSidePosMax">How far from it.</param>
    /// <param name="targets">The foremost first.</param>
    public sealed record DrissoFlow(float speed, Node endPos, Vector3 lastTargetSidePosMin, Vector3 lastTargetSidePosMax, List<FlowTarget> targets);

    /// <param name="transform">What moves.</param>
    /// <param name="onReset">Called each time it has gone behind the others: time to look different.</param>
    public sealed record FlowTarget(Node transform, Action? onReset = null);
}
