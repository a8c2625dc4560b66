namespace Tovana.Contents.Math.MO528.Scripts;

/// <summary>Keeps the way that somebody travels, and shows it in the end.</summary>
public sealed class MO528_LineCreater : Component
{
    private const float Step = 40, FadeSeconds = 0.5f;

    private Vector3 _corner, _end;

    public LineRenderer line = null!;
    public Node traveller = null!;

    /// <summary>The way begins anew, where the traveller is.</summary>
    public void Clear()
    {
        _corner = _end = traveller.Position;
        line.SetPoints(_corner, _end);
    }

    /// <summary>Leads the way through this place, too.</summary>
    public void Through(Vector3 place)
    {
        line.SetPoint(line.Count - 1, _corner = place);
        line.Count++;
        line.SetPoint(line.Count - 1, _end = traveller.Position);
    }

    public void Show(bool isSeen) => line.Node.ExFadeActive(isSeen, FadeSeconds);

    protected override void OnCreate() => line.Node.IsSwitchedOn = false;

    protected override void OnStart() => Clear();

    protected override void OnUpdate()
    {
        if (traveller.Position == _end)
            return;
        _end = traveller.Position;
        line.SetPoint(line.Count - 1, _end);
        if (Vector3.Distance(_corner, _end) < Step)
            return;
        _corner = _end;
        line.Count++;
        line.SetPoint(line.Count - 1, _end);
    }
}
