namespace Tovana.Common.Script.Manager.CommonUI.StageStateContent;

/// <summary>The mark of one stage.</summary>
public sealed class StepItem
{
    public bool IsActiveItem { get; set; }
}
