namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>One half of a stage in which the child paints, and writes a script for what it has painted. Only one is seen at a time.</summary>
public class PlavoCodingPaint_Phase : Component
{
    protected PlavoCodingPaint_CodingStage Stage { get; private set; } = null!;

    protected PlavoCodingPaint_ShareData codingPaintShareData => Stage.codingPaintShareData;

    public void Init(PlavoCodingPaint_CodingStage stage) => Stage = stage;

    public virtual void OnEnter() => Node.IsSwitchedOn = true;

    public virtual void OnExit() => Node.IsSwitchedOn = false;
}
