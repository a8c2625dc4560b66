namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The panel with the script and, below it, the palette. It slides in and out at the lower edge of the screen.</summary>
public sealed class PlavoCodingUIPanel : Component
{
    /// <summary>How high it stands in each state, below its parent.</summary>
    public IReadOnlyDictionary<EShowState, float> heightByShowState = new Dictionary<EShowState, float>();

    /// <summary>What one sees below script and palette.</summary>
    public SpriteRenderer? board;

    private Tween? _move;

    public enum EShowState
    {
        Show,
        Hide,
        ShowOnlyScriptArea,
    }

    public EShowState CurShowState { get; private set; } = EShowState.Hide;

    public Tween SetShowStateWidthTween(EShowState showState, float duration)
    {
        _move?.Kill();
        CurShowState = showState;
        return _move = Node.MoveLocalYTo(heightByShowState[showState], duration);
    }
}
