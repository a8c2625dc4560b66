namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>One half of a stage in which the child paints, and writes a script for what it has painted. Only one is seen at a time.</summary>
public class PlavoCodingPaint_Phase : Component
{
    private readonly ObservableValue<bool> _canConfirm = new(false);

    /// <summary>Whether the child has done enough here to go on. From then on it may.</summary>
    public ReadOnlyReactiveProperty<bool> CanConfirm => _canConfirm;

    /// <summary>Whether nothing is left of what the child has done here. Whoever waits then is asked to paint.</summary>
    public virtual bool IsBlank => false;

    protected PlavoCodingPaint_CodingStage Stage { get; private set; } = null!;

    protected PlavoCodingPaint_ShareData codingPaintShareData => Stage.codingPaintShareData;

    public virtual void Init(PlavoCodingPaint_CodingStage stage) => Stage = stage;

    public virtual void OnEnter() => Node.IsSwitchedOn = true;

    public virtual void OnExit() => Node.IsSwitchedOn = false;

    /// <summary>What to do here before the child can go on, unless a page or a piece says it by itself.</summary>
    public virtual IEnumerable<Move> NextMoves() => [];

    /// <summary>Offers the way on.</summary>
    protected void AllowConfirm() => _canConfirm.Value = true;

    protected override void OnDestroy() => _canConfirm.Dispose();
}
