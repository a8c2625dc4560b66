namespace Tovana.Engine;

/// <summary>How the device is held. A computer on a table is tilted with the arrow keys: gravity leans where they point.</summary>
internal sealed class TiltState : IDisposable
{
    /// <summary>How much of the way to upside down it takes in a second.</summary>
    private const float Speed = 4;

    private readonly ObservableValue<Vector3> _gravity = new(-Vector3.UnitY);
    private Vector3 _device = -Vector3.UnitY;

    public ReadOnlyReactiveProperty<Vector3> Gravity => _gravity;

    public void Set(Vector3 gravity) => _gravity.Value = _device = gravity;

    public void Lean(in Switches keys, float seconds)
    {
        var arrows = new Vector3(Way(keys, Key.Right) - Way(keys, Key.Left), Way(keys, Key.Up) - Way(keys, Key.Down), 0);
        var wanted = arrows == Vector3.Zero ? _device : Vector3.Normalize(arrows);
        var rest = wanted - _gravity.Value;
        var step = Speed * seconds;
        _gravity.Value = rest.Length() <= step ? wanted : _gravity.Value + (Vector3.Normalize(rest) * step);
    }

    public void Dispose() => _gravity.Dispose();

    private static int Way(in Switches keys, Key key) => keys.IsHeld((int)key) ? 1 : 0;
}
