using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>Stops the child for a question, or says that something went wrong.</summary>
internal static class AlertContent
{
    /// <summary>Shows the alert; an answer without a callback only hides it.</summary>
    public static void Build(Canvas canvas, AlertOption option, Action hide)
    {
        string Word(string key) => canvas.Game.Locales.Text(key);

        var isPause = option.alertType == EAlertType.Pause;
        var answers = new List<QuestionBox.Answer>();
        if (option.useConfirmButton)
            answers.Add(isPause
                ? new(Icons.Home, Palette.Red, Word("ClosePopup_Yes"), option.confirmCallBack ?? hide)
                : new(Icons.Confirm, Palette.Green, Word("Confirm"), option.confirmCallBack ?? hide));
        if (option.useCancelButton)
            answers.Add(new(Icons.Play, Palette.Green, Word("ClosePopup_No"), option.cancelCallBack ?? hide));
        (SkeletonData, string)? friend = !option.useIcon ? null : isPause ? (Cast.Bimo, "curious") : (Cast.Bimo, "wrong");
        var title = isPause ? "AlertLectureCancelTitle" : "AlertLectureMemoryFail";
        var box = QuestionBox.Build(canvas, option.size, friend, Word(title), [.. answers]);
        (isPause ? box.KeepAsking(title) : box.AskAloud(title)).Forget();
        if (option.useCloseButton)
            QuestionBox.AddClose(box, option.closeCallBack ?? hide);
    }
}
