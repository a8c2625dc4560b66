namespace Tovana.Modules.Common.Trovik;

/// <summary>A line that the child paints stroke by stroke. Lectures derive their own lines, above the one to trace.</summary>
public class TrovikPaintLine : Component
{
    private bool _canPaint = true;
    private int _sections, _nextSection;

    /// <summary>The child takes the brush.</summary>
    public event Action<TrovikPaintLine>? OnBeginPaintEvent;

    /// <summary>Told how much of the whole line is painted.</summary>
    public event Action<TrovikPaintLine, float>? OnPaintEvent;

    /// <summary>The child lets go of it too soon.</summary>
    public event Action<TrovikPaintLine>? OnEndPaintEvent;

    public event Action<TrovikPaintLine>? OnFinishPaintEvent;

    /// <summary>A side is painted; with the number of those that are.</summary>
    public event Action<int, TrovikPaintLine>? OnFinishUnitPaintEvent;

    /// <summary>One of the sections begins that <see cref="DivideSections"/> made.</summary>
    public event Action<int>? OnReachSection;

    public bool IsFinished => traceInput.IsFinished;

    /// <summary>How many sides are painted.</summary>
    public int CurrIndex { get; private set; }

    /// <summary>Whether the child may paint.</summary>
    public virtual bool CanPaint
    {
        get => _canPaint && !IsFinished;
        set => traceInput.Enabled = _canPaint = value;
    }

    protected TraceInput traceInput => field ??= Node.Find<TraceInput>() ?? throw new InvalidOperationException($"There is nothing to trace below {Node.Name}.");

    /// <summary>Divides the line into equal parts, of which each is told when it begins: one at each movement, however fast the finger is.</summary>
    public void DivideSections(int count) => (_sections, _nextSection) = (count, 0);

    protected override void OnCreate()
    {
        traceInput.OnGeometryStart += () => OnBeginPaintEvent?.Invoke(this);
        traceInput.OnProgress += progress =>
        {
            OnPaintEvent?.Invoke(this, progress);
            if (_nextSection < _sections && progress >= (float)_nextSection / _sections)
                OnReachSection?.Invoke(_nextSection++);
        };
        traceInput.OnGeometryCancel += () => OnEndPaintEvent?.Invoke(this);
        traceInput.OnGeometryFinish += () => OnFinishUnitPaintEvent?.Invoke(++CurrIndex, this);
        traceInput.OnAllGeometryFinish += () => OnFinishPaintEvent?.Invoke(this);
    }
}
