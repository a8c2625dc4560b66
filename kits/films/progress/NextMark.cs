namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>
/// Stands on a stage that knows nothing of the mission's marks: <c>stage.Node.Add&lt;NextMark&gt;()</c>. The next one is lit as the stage begins, once,
/// however often it is played.
/// </summary>
public sealed class NextMark : Component
{
    private bool _isLit;

    internal void Light(ExpStageProgressShareData marks)
    {
        if (_isLit)
            return;
        _isLit = true;
        marks.SetNextStageProgress();
    }
}
