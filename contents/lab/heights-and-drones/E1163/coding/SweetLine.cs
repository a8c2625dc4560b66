namespace Tovana.Contents.Exp.E1163;

/// <summary>Sweets along a rope: whoever comes past one gets it.</summary>
public sealed class SweetLine : Component
{
    private const float Reach = 110, Apart = 0.2f;

    private readonly List<(float X, Candy Sweet)> _left = [];

    public Ropeway way = null!;

    /// <summary>The second lot comes when the first is gone.</summary>
    public Queue<(float X, Candy Sweet)[]> lots = [];

    /// <summary>Told of each sweet that somebody gets.</summary>
    public event Action? Taken;

    public bool IsEmpty => _left.Count == 0;

    /// <summary>Where the nearest one hangs.</summary>
    public float? Nearest => IsEmpty ? null : _left.MinBy(sweet => MathF.Abs(sweet.X - way.X)).X;

    /// <summary>Hangs up the next lot; false when there is none.</summary>
    public bool HangNext()
    {
        if (!lots.TryDequeue(out var lot))
            return false;
        foreach (var (i, sweet) in lot.Index())
        {
            _left.Add(sweet);
            way.Meet(sweet.X - Reach, sweet.X + Reach, () => Take(sweet));
            DelayCallUtils.DelayCallCoroutine(this, i * Apart, () =>
            {
                sweet.Sweet.Node.Parent!.IsSwitchedOn = true;
                sweet.Sweet.Node.Parent.PopUp();
            });
        }
        return true;
    }

    protected override void OnCreate()
    {
        foreach (var (_, sweet) in lots.SelectMany(static lot => lot))
            sweet.Node.Parent!.IsSwitchedOn = false;
    }

    private void Take((float X, Candy Sweet) sweet)
    {
        if (!Enabled || !_left.Remove(sweet))
            return;
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.d0262_04_smalldown);
        sweet.Sweet.Burst();
        Taken?.Invoke();
    }
}
