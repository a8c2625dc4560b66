namespace Tovana.Modules.Drives;

/// <summary>What happens whenever somebody comes onto a stretch of the way.</summary>
internal sealed class Stretches
{
    private readonly List<Stretch> _all = [];

    public void Add(float from, float to, Action call) => _all.Add(new(from, to, call));

    public void Look(float x)
    {
        foreach (var stretch in _all.ToArray())
            stretch.Look(x);
    }

    private sealed class Stretch(float from, float to, Action call)
    {
        private bool _isOn;

        public void Look(float x)
        {
            var wasOn = _isOn;
            _isOn = x >= from && x <= to;
            if (_isOn && !wasOn)
                call();
        }
    }
}
