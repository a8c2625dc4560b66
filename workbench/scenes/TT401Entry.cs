/*
 * Drives the marks, celebrations, hand and ending of an entry from buttons. Prepare adds the
 * buttons and a first row of marks, then waits for two permissions and writes the answers as text.
 * RandomStage and NextStage share _currentStage and _maxStage: the first resets both, the second
 * walks from one to the other.
 */
using Tovana.SchoolDebug.Panel;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT401Entry : ToolEntry<ToolStage>
{
    private const int MostMarks = 14;

    private static readonly string[] s_videos = ["MO680_MOV1", "MO680_MOV2"];

    private int _maxStage, _currentStage;

    private static APIManager API => APIManager.Instance;

    protected override async Task Prepare()
    {
        Tool.List(LectureCases.Celebrations.Select(static one => (one.particleType, (Action)(() => LectureCases.Celebrate(one).Forget()))));
        Tool.Button("other marks", RandomStage);
        Tool.Button("next mark", NextStage);
        Tool.Button("show the hand", LectureCases.ShowHand);
        Tool.Button("hide the hand", Buttons.CommonUIContents.HideClickCursor);
        Tool.Button("where are its videos?", FindVideos);
        // Goes to the home scene's data when this entry has none.
        Tool.Button("once more", () => NextScene(sceneDataInfo ?? Data.homeDataInfo, isSaveCurrentScene: false));
        Tool.Button("alert that ends it", MemoryFailAlert);
        Tool.Button("done", () => CompleteEntry(isCompleted: true));
        // Comes before the awaits, so that the marks don't wait for an answer about permissions.
        RandomStage();
        var maySee = await API.CheckForCameraAccessPermission().FirstOrDefaultAsync();
        var mayKeep = await API.CheckForPhotoWritePermission().FirstOrDefaultAsync();
        Tool.Text = $"The camera {(maySee ? "may" : "can't")} be used, and photos {(mayKeep ? "may" : "can't")} be kept.";
    }

    protected override void OnMemoryFailAlertConfirm()
    {
        base.OnMemoryFailAlertConfirm();
        ForcedCompleteEntry(isCompleted: true);
    }

    /// <summary>Each celebration has a button of its own.</summary>
    protected override Task ShowLectureParticleCompleteView() => Task.CompletedTask;

    /// <summary>
    /// The + 1 gives one mark even when 0 is drawn.
    /// </summary>
    private void RandomStage()
    {
        (_currentStage, _maxStage) = (0, RandomUtil.RandomInt(MostMarks) + 1);
        CreateStageProgress(_maxStage);
    }

    private void NextStage()
    {
        // With 3 marks, the presses save 0, 1 and 2, and a fourth does nothing until RandomStage
        // starts over.
        if (_currentStage >= _maxStage)
            return;
        StartStageSaveProgress(_currentStage);
        EndStageSaveProgress(_currentStage, 0);
        _currentStage++;
    }

    private void FindVideos()
    {
        DummySceneResources.Use();
        // A null path reads as "nowhere".
        Tool.Text = string.Join('\n', s_videos.Select(name => $"{name}: {Data.GetVideoPath(Node.Name, name, false) ?? "nowhere"}"));
    }
}
