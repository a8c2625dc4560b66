/*
 * Puts a question on a canvas and reports the result through a subject that fires once. Show hands
 * out a new subject, and both callbacks of the view end in Answer, which sends the value,
 * completes the subject and hides the canvas.
 */
using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;
using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Asks for a grown-up before a lecture collects anything.</summary>
public sealed class ParentConfirmViewController : Component
{
    private const float Darkness = 0.8f;

    private PopupCanvas? _canvas;
    private Subject<bool>? _answer;

    /// <summary>Tells once: true after the right answer, false when the question was closed.</summary>
    public Observable<bool> Show()
    {
        // A question still open is answered with false first, so that its subscriber isn't left
        // waiting.
        Answer(false);
        var answer = _answer = new Subject<bool>();
        _canvas ??= new PopupCanvas(Node, nameof(ParentConfirmViewController), UiOrder.Lock);
        _canvas.Show(Darkness, canvas => ParentConfirmView.Ask(canvas, () => Answer(true), () => Answer(false)));
        return answer;
    }

    public void Hide() => _canvas?.Hide();

    protected override void OnDestroy() => _answer?.Dispose();

    private void Answer(bool isGrownUp)
    {
        if (_answer is not { } answer)
            return;
        // Cleared before subscribers are told, so a second answer arriving meanwhile finds null
        // and returns.
        _answer = null;
        answer.OnNext(isGrownUp);
        answer.OnCompleted();
        answer.Dispose();
        Hide();
    }
}
