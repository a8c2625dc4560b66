namespace Tovana.Contents.Coding.C0264;

/// <summary>The dough: a lump at first, then a sheet, and at last eight biscuits.</summary>
public sealed class C0264_IntroPaste : Component
{
    private const float DownSeconds = 0.2f, LiftSeconds = 0.25f, Above = 260, RestSeconds = 0.6f;

    private static readonly Vector3 s_lump = new(0.36f, 0.62f, 1);

    public SpriteRenderer sheet = null!;

    /// <summary>What is cut out, in its places, and the cutter for each.</summary>
    public IReadOnlyList<Node> biscuits = [], cutters = [];

    private int _stampCount;

    public bool StampCompleted => _stampCount == biscuits.Count;

    /// <param name="progress">From 0 to 1.</param>
    public void Unfold(float progress) => sheet.Node.LocalScale = Vector3.Lerp(s_lump, Vector3.One, progress);

    /// <summary>Cuts out the one that is nearest to the finger.</summary>
    public async Task Stamp(Vector3 finger, CancellationToken token)
    {
        var (biscuit, cutter) = biscuits.Zip(cutters).Where(static one => !one.First.IsSwitchedOn).MinBy(one => Vector3.DistanceSquared(one.First.Position, finger));
        _stampCount++;
        cutter.LocalPosition = biscuit.LocalPosition + new Vector3(0, Above, 0);
        cutter.IsSwitchedOn = true;
        await cutter.MoveLocalTo(biscuit.LocalPosition, DownSeconds).Ease(Ease.InQuad).Finished(token);
        biscuit.IsSwitchedOn = true;
        biscuit.Pulse(1.15f);
        await cutter.MoveBy(new(0, Above), LiftSeconds).Finished(token);
        cutter.IsSwitchedOn = false;
    }

    /// <summary>Only the biscuits stay on the table.</summary>
    public Task TakeRest(CancellationToken token) => sheet.FadeTo(0, RestSeconds).Finished(token);

    protected override void OnCreate()
    {
        Unfold(0);
        foreach (var hidden in biscuits.Concat(cutters))
            hidden.IsSwitchedOn = false;
    }
}
