using EditorTool.ProjectManage;

namespace Tovana.SchoolDebug.Panel;

/// <summary>Finds lectures by their codes or words of their titles, says which were played, and starts one.</summary>
internal sealed class LectureFinder : Component
{
    private const int Most = 12, MostLetters = 30;
    private const float Gap = 6, TextSize = 26;

    private TextField _field = null!;
    private TextGraphic _hint = null!;
    private LineLayout _found = null!;
    private Action<bool> _searches = null!;

    /// <param name="column">What it belongs to.</param>
    /// <param name="searches">Hears whether there is anything in its field.</param>
    public static void AddTo(Component column, Action<bool> searches)
    {
        var field = column.TextField(Palette.Violet);
        field.MostLetters = MostLetters;
        var hint = field.Text("a lecture's code, or words of its title", TextSize, UiNodes.Ink.WithAlpha(0.5f), "Hint").Fill();
        var found = column.Column(Gap, "Found");
        (found.FitsHeight, found.FillsAcross) = (true, true);
        field.Node.Add<LectureFinder>(finder => (finder._field, finder._hint, finder._found, finder._searches) = (field, hint, found, searches));
    }

    protected override void OnCreate()
    {
        PlayModeLectureBasicDataManager.Initialize();
        _field.Changes.Subscribe(Show).AddTo(this);
    }

    private void Show(string typed)
    {
        foreach (var old in _found.Node.Children.ToArray())
            old.Destroy();
        var words = typed.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        _hint.Node.IsSwitchedOn = typed.Length == 0;
        _searches(words.Length > 0);
        if (words.Length == 0)
            return;
        var data = GameDataManager.Instance;
        var lectures = PlayModeLectureBasicDataManager.Instance.GetDataEnumerable() ?? [];
        foreach (var lecture in lectures.Where(lecture => words.All(word => $"{lecture.lectureCode} {lecture.name}".Contains(word, StringComparison.OrdinalIgnoreCase))).Take(Most))
            _found.ToolButton($"{lecture.lectureCode}  {lecture.name}{(data.IsPlayedLecture(lecture.lectureCode) ? "  (played)" : "")}", () => Start(lecture.lectureCode));
    }

    private void Start(string code)
    {
        _field.Text = "";
        Show("");
        DebugManager.Instance.IsOpen = false;
        AppStart.Open(code, isExtra: true);
    }
}
