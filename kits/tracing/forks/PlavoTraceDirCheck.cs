namespace Tovana.Modules.Common.Plavo.TracingAndWriting;

/// <summary>A fork: where the finger turns to, the handle goes.</summary>
public sealed class PlavoTraceDirCheck : Component
{
    /// <summary>The ways that begin here, each with a place on it, seen from here.</summary>
    public (Vector3 checkLocalPosition, TraceInput inputObject)[] posObjectPair = [];

    /// <summary>How near the handle has to be.</summary>
    public float checkDistance = 100;

    public PlavoTraceInputContainer traceInputContainer = null!;

    protected override void OnCreate()
    {
        // A quick finger reaches the end of the way to here before anybody has looked.
        foreach (var input in traceInputContainer.traceInputs)
            input.OnAllGeometryFinish += Turn;
    }

    protected override void OnUpdate() => Turn();

    private void Turn()
    {
        if (traceInputContainer.CurrentInput is not { Finger: { } finger } current
            || Vector3.Distance(current.TracePainter.BrushObject.Position, Node.Position) > checkDistance)
            return;
        var open = posObjectPair.Where(static way => !way.inputObject.IsFinished).ToArray();
        if (open.Length == 0 || open.MinBy(way => Vector3.Distance(Node.Position + way.checkLocalPosition, finger)).inputObject is var next && next == current)
            return;
        // The way to here is done; one that was only tried is not.
        current.Progress = Array.Exists(posObjectPair, way => way.inputObject == current) ? 0 : 1;
        traceInputContainer.CurrentInput = next;
    }
}
