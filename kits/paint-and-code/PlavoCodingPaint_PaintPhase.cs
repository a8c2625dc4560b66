namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>The child paints.</summary>
public class PlavoCodingPaint_PaintPhase : PlavoCodingPaint_Phase
{
    public override void OnEnter()
    {
        base.OnEnter();
        codingPaintShareData.paintController.Interact.CanInteract = true;
    }

    public override void OnExit()
    {
        codingPaintShareData.paintController.Interact.CanInteract = false;
        base.OnExit();
    }
}
