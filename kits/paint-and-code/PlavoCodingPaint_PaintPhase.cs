namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>The child paints on a page.</summary>
public class PlavoCodingPaint_PaintPhase : PlavoCodingPaint_Phase
{
    public override bool IsBlank => codingPaintShareData.paintController.PaintManager.IsBlank;

    public override void Init(PlavoCodingPaint_CodingStage stage)
    {
        base.Init(stage);
        codingPaintShareData.paintController.PaintManager.IsPainting.Where(static isPainting => isPainting).Take(1).Subscribe(_ => AllowConfirm()).AddTo(this);
        codingPaintShareData.paintController.ExplainEraser();
    }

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
