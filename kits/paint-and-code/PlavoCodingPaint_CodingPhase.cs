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

    /// <summary>After a new painting everything shows it, and the models begin from the start.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        if (Stage.IsPaintingNew)
            BeginAnew();
        Stage.Interact!.CanInteract = codingPaintShareData.buttonClickInteract.CanInteract = true;
    }

    /// <summary>The child comes with a new painting.</summary>
    protected virtual void BeginAnew()
    {
        codingPaintShareData.patternTextureManager.Refresh();
        foreach (var model in modelCustomizeControllers)
        {
            model.Patterns = codingPaintShareData.patternTextureManager;
            model.ResetModel();
        }
    }
}
