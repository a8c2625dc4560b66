namespace Tovana.Modules.Pabbo;

/// <summary>
/// An eye that looks to the right, up, to the left and down, and then blinks twice. The farther the pointer is from the middle of the screen, the farther it
/// looks.
/// </summary>
public sealed class PabboIris : Motion
{
    private const float GlanceSeconds = 0.65f, BlinkSeconds = 0.35f, Glances = 4, Blinks = 2, TightSeconds = 0.5f;

    /// <summary>How far it looks aside for a pointer that is as far away as the screen is wide or high.</summary>
    public float fScale = 40;

    /// <summary>Which part of that it looks at least and at most, and what is added to it each time.</summary>
    public Vector2 vRange = new(0.15f, 0.9f), vAdd = new(0.15f);

    /// <summary>The pupil, below the eye. Without one all of it moves.</summary>
    public Node? m_iris;

    /// <summary>What is seen while the eye is squeezed shut, and what is seen else.</summary>
    public Renderer? m_tight;
    public IReadOnlyList<Renderer> IrisImages = [];

    private IDisposable? _opening;

    /// <summary>Squeezes the eye shut for a moment.</summary>
    public void Tight()
    {
        Squeeze(true);
        _opening?.Dispose();
        _opening = DelayCallUtils.DelayCall(TightSeconds, () => Squeeze(false)).AddTo(this);
    }

    protected override void OnStart() => Squeeze(false);

    protected override Pose At(float time)
    {
        time %= (Glances * GlanceSeconds) + (Blinks * BlinkSeconds);
        if (time >= Glances * GlanceSeconds)
            return Pose.None with { Size = new(1, MathF.Max(0.05f, MathF.Abs(MathF.Cos(MathF.PI * (time - (Glances * GlanceSeconds)) / BlinkSeconds)))) };
        var (way, share) = (MathF.Floor(time / GlanceSeconds) * MathF.PI / 2, time % GlanceSeconds / GlanceSeconds);
        var aside = new Vector2(MathF.Cos(way), MathF.Sin(way)) * Reach() * MathF.Min(1, MathF.Sin(MathF.PI * share) * 2);
        if (m_iris is null)
            return Pose.None with { Move = aside };
        m_iris.LocalPosition = new(aside, m_iris.LocalPosition.Z);
        return Pose.None;
    }

    /// <summary>How far it looks to the sides, and up and down.</summary>
    private Vector2 Reach()
    {
        var away = Vector2.Abs((Game.Input.Position / Game.Screen.Size) - new Vector2(0.5f));
        return fScale * (Vector2.Clamp(away, new(vRange.X), new(vRange.Y)) + vAdd);
    }

    private void Squeeze(bool isTight)
    {
        m_tight?.Enabled = isTight;
        foreach (var image in IrisImages)
            image.Enabled = !isTight;
    }
}
