/*
 * Searches the lectures while one types, and opens the one that is pressed. AddTo builds the
 * field, the hint and a hidden list, and hands them to the component; OnCreate then subscribes
 * Show to the field. Each change makes Show rebuild the list from nothing and report through the
 * callback whether there are words to search for.
 */
namespace Tovana.SchoolDebug.Panel;

/// <summary>Finds lectures by their codes or words of their titles, says which were played, and starts one.</summary>
internal sealed class LectureFinder : Component
{
    private const int MostLetters = 30;
    private const float Gap = 6, TextSize = 26, ListHeight = 660;

    private TextField _field = null!;
    private TextGraphic _hint = null!;
    private ScrollView _list = null!;
    private LineLayout _found = null!;
    private Action<bool> _searches = null!;

    /// <param name="column">What it belongs to.</param>
    /// <param name="searches">Hears whether there is anything in its field.</param>
    public static void AddTo(Component column, Action<bool> searches)
    {
        var field = column.TextField(Palette.Violet);
        field.MostLetters = MostLetters;
        var hint = field.Text("a lecture's code, or words of its title", TextSize, UiNodes.Ink.WithAlpha(0.5f), "Hint").Fill();
        var list = column.Scroll(name: "Found");
        (list.Rect.Size, list.Node.IsSwitchedOn) = (new(0, ListHeight), false);
        var found = list.Content.Node.Add<LineLayout>(static found => (found.IsVertical, found.FitsHeight, found.FillsAcross, found.Spacing) = (true, true, true, Gap));
        // These must be set before OnCreate runs, since it reads _field.
        field.Node.Add<LectureFinder>(finder => (finder._field, finder._hint, finder._list, finder._found, finder._searches) = (field, hint, list, found, searches));
    }

    protected override void OnCreate()
    {
        PlayModeLectureBasicDataManager.Initialize();
        // The subscription ends with this component.
        _field.Changes.Subscribe(Show).AddTo(this);
    }

    private void Show(string typed)
    {
        // Goes through a copy, because destroying children may change the list that is being
        // walked.
        foreach (var old in _found.Node.Children.ToArray())
            old.Destroy();
        // Spaces alone give no words: the hint goes, as something is typed, but the list stays
        // hidden.
        var words = typed.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        _hint.Node.IsSwitchedOn = typed.Length == 0;
        _list.Node.IsSwitchedOn = words.Length > 0;
        _list.Position = new(0, 1);
        _searches(words.Length > 0);
        if (words.Length == 0)
            return;
        var data = GameDataManager.Instance;
        var lectures = PlayModeLectureBasicDataManager.Instance.GetDataEnumerable() ?? [];
        // A lecture must contain all of the words, in any order and in either case, in its code or
        // title: "609 mn" finds MN609.
        foreach (var lecture in lectures.Where(lecture => words.All(word => $"{lecture.lectureCode} {lecture.name}".Contains(word, StringComparison.OrdinalIgnoreCase))))
            _found.ToolButton($"{lecture.lectureCode}  {lecture.name}{(data.IsPlayedLecture(lecture.lectureCode) ? "  (played)" : "")}", () => Start(lecture.lectureCode));
    }

    private void Start(string code)
    {
        _field.Text = "";
        // Empties the list directly, without relying on the field to announce its new text.
        Show("");
        DebugManager.Instance.IsOpen = false;
        AppStart.Open(code, isExtra: true);
    }
}
