namespace Tovana.Modules.Pabbo;

/// <summary>Drifts about as if by chance, and never far from its place. No two drift alike.</summary>
public sealed class PabboFirefly : Motion
{
    private const float SecondsToFullSpeed = 10;

    /// <summary>How far it flies from its place.</summary>
    public float fLength = 80;

    private float _own;

    protected override void OnCreate()
    {
        base.OnCreate();
        _own = Game.Random.Range(0, MathF.Tau);
    }

    protected override Pose At(float time)
    {
        var way = new Vector2(MathF.Sin((0.9f * time) + _own) + MathF.Sin((2.1f * time) - _own), MathF.Cos((1.1f * time) - _own) + MathF.Sin((1.7f * time) + (2 * _own)));
        return Pose.None with { Move = way * fLength / MathF.Sqrt(8) * MathF.Min(1, (time + 1) / SecondsToFullSpeed) };
    }
}
