/*
 * Turns each call of the page interface into one Tell, with the method's own name as the notice,
 * so renaming a method changes what the page receives. Subclasses decide in Tell how a notice
 * travels. From its creation on, it also reports changes of the game's hidden state as pause and
 * restart.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>All that a page is told, each notice by its name. A hidden app has paused its lecture.</summary>
public abstract class WebNotices : Component, IWebGLEntryAPI
{
    public void InvokeEntryReady(string gameObjectName, string callbackName) => Tell(nameof(InvokeEntryReady), gameObjectName, callbackName);
    public void InvokeLectureStart() => Tell(nameof(InvokeLectureStart));
    public void InvokeLectureComplete(string gameObjectName, string callbackName) => Tell(nameof(InvokeLectureComplete), gameObjectName, callbackName);
    public void InvokeWarningComplete() => Tell(nameof(InvokeWarningComplete));
    public virtual void InvokeShowErrorPopup() => Tell(nameof(InvokeShowErrorPopup));
    public void InvokeLecturePause() => Tell(nameof(InvokeLecturePause));
    public void InvokeLectureRestart() => Tell(nameof(InvokeLectureRestart));
    public void InvokeAddVisibilityChangeEvent() => Tell(nameof(InvokeAddVisibilityChangeEvent));

    protected abstract void Tell(string notice, params IReadOnlyList<string> details);

    /// <summary>
    /// Skips the first value, so that only later ones send a notice; AddTo ties the subscription to
    /// this component.
    /// </summary>
    protected override void OnCreate() => Game.Notices.IsHidden.Skip(1).Subscribe(isHidden =>
    {
        if (isHidden)
            InvokeLecturePause();
        else
            InvokeLectureRestart();
    }).AddTo(this);
}
