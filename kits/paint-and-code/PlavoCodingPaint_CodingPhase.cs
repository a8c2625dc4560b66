namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>The child writes a script for models that wear what it has painted.</summary>
public class PlavoCodingPaint_CodingPhase : PlavoCodingPaint_Phase
{
    public IReadOnlyList<PlavoCodingPaint_ModelCustomizeController> modelCustomizeControllers = [];

    public override void Init(PlavoCodingPaint_CodingStage stage)
    {
        base.Init(stage);
        stage.PlayButtonClicks.Take(1).Subscribe(_ => AllowConfirm()).AddTo(this);
    }

    /// <summary>Everything shows the newest painting, and the models begin from the start.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        codingPaintShareData.patternTextureManager.Refresh();
        foreach (var model in modelCustomizeControllers)
        {
            model.Patterns = codingPaintShareData.patternTextureManager;
            model.ResetModel();
        }
        Stage.Interact!.CanInteract = codingPaintShareData.buttonClickInteract.CanInteract = true;
    }
}
