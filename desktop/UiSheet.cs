using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.CommonUI;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.LectureState;
using Tovana.Common.Script.Manager.Popup;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What the app shows over a lecture: buttons, the question before leaving, the end, the choice, and the cover.</summary>
internal static class UiSheet
{
    private const int Height = 540, Columns = 3;

    public static Picture Draw()
    {
        using var run = new LectureRun(Lectures.All[0]);
        run.Open();
        var pictures = new List<Texture>();
        void Take(float seconds)
        {
            for (var time = 0f; time < seconds; time += 1 / 60f)
                run.Game.Step();
            pictures.Add(run.Game.Screen.TakePicture(Height));
        }

        CommonUIManager.Instance.ShowButton(CommonUIButtonType.PauseButton);
        CommonUIManager.Instance.ShowButton(CommonUIButtonType.RetryButton);
        CommonUIManager.Instance.ShowButton(CommonUIButtonType.HelpButton);
        CommonUIManager.Instance.ShowButton(CommonUIButtonType.SkipButton);
        Take(3);
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        Take(1);
        PopupManager.Instance.Alert!.cancelCallBack!();
        LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new() { completeTempOption = new() { temp = LectureStateCompleteTempType.Temp1 } }).Forget();
        Take(2);
        var lectures = Lectures.All.Select(static lecture => new LectureDataInfo { courseCode = lecture.Code, title = lecture.Title }).ToArray();
        PopupManager.Instance.ShowPopup(new NextSceneSelectionPopupOption(lectures[0], lectures[^1]));
        Take(1);
        Take(2.5f);
        PopupManager.Instance.HidePopup();
        SceneTransitionManager.Instance.FadeOut(lectures[^1], 0.5f).Forget();
        SceneTransitionManager.Instance.ProgressMessage(40);
        Take(1);
        return Join(pictures);
    }

    private static Picture Join(List<Texture> pictures)
    {
        var (width, rows) = (Height * 16f / 9, (pictures.Count + Columns - 1) / Columns);
        return Picture.Draw("ui", width * Columns, Height * rows, painter =>
        {
            for (var i = 0; i < pictures.Count; i++)
                painter.Draw(new Sprite(pictures[i]), new Rect((i % Columns * width) - (width * Columns / 2), (Height * rows / 2f) - (((i / Columns) + 1) * Height), width, Height));
        });
    }
}
