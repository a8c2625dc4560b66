namespace Tovana.Contents.Coding.C0266;

/// <summary>A belt full of moulds. The first one waits below the machines, and whoever is hungry stands at its end.</summary>
public sealed class C0266_MoldConveyor : Component
{
    private const float StepSeconds = 0.8f, FarAway = 1800, FarSeconds = 1.4f;

    public Belt belt = null!;
    public IReadOnlyList<C0266_FishShapedBunMold> molds = [];

    /// <summary>Where the first mould waits, and how far it is to the next.</summary>
    public float machineXPos, moldWidth;

    private int _current;

    public C0266_FishShapedBunMold? GetCurrentMold() => _current < molds.Count ? molds[_current] : null;

    public Task MoveOneStep()
    {
        _current++;
        return belt.Run(-moldWidth, StepSeconds);
    }

    /// <summary>New moulds come from where nobody sees them.</summary>
    public Task Come()
    {
        Place(FarAway);
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0262_03_moving02);
        return belt.Run(-FarAway, FarSeconds);
    }

    protected override void OnCreate() => Place(0);

    private void Place(float away)
    {
        _current = 0;
        foreach (var (i, mold) in molds.Index())
        {
            belt.Release(mold.Node);
            mold.ResetState();
            mold.Node.LocalPosition = new(machineXPos + away + (i * moldWidth), Belt.Top, 0);
            belt.Carry(mold.Node);
        }
    }
}
