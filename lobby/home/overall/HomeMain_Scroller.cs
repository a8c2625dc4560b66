namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>The lectures of one subject for one age, as a long wall of cards.</summary>
public sealed class HomeMain_Scroller : Component, IListSource, IUiPart
{
    private const float Bottom = 40;

    private List<CatalogueRow> _rows = [];
    private Node _template = null!, _chapter = null!;
    private RecyclingList _list = null!;
    private Action<SceneDataInfo> _clicked = null!;
    private float _width, _top;

    public UiRect Rect => Node.Rect!;

    public ScrollView ScrollRect => _list.Node.Get<ScrollView>()!;

    int IListSource.Count => _rows.Count;

    /// <summary>Makes an empty wall, which begins this far below the upper edge.</summary>
    public static HomeMain_Scroller Create(Component parent, float top, Action<SceneDataInfo> clicked)
    {
        var box = parent.Box("Catalogue");
        var scroller = box.Node.Add<HomeMain_Scroller>(scroller => (scroller._clicked, scroller._top) = (clicked, top));
        scroller._list = box.List(scroller).Fill();
        (scroller._list.PaddingStart, scroller._list.PaddingEnd) = (top, Bottom);
        (scroller._template, scroller._chapter) = (new Node("Row", box.Node, active: false), new Node("Chapter", box.Node, active: false));
        scroller._template.Add<UiRect>();
        scroller._chapter.Add<UiRect>();
        return scroller;
    }

    /// <summary>Shows these rows, from a share of the way on.</summary>
    public void Show(List<CatalogueRow> rows, float width, float start = 0)
    {
        (_rows, _width) = (rows, width);
        _list.Reload(start);
    }

    /// <summary>Where the list stands, from 0 at its start to 1.</summary>
    public float Progress => Math.Clamp(_list.Progress, 0, 1);

    /// <summary>Goes to the row of a lecture at once.</summary>
    public void JumpTo(string lectureCode)
    {
        if (_rows.FindIndex(row => row.Lectures.Any(lecture => lecture.courseCode == lectureCode)) is var row and >= 0)
            _list.Jump(row, _top / _list.WindowLength).Forget();
    }

    float IListSource.SizeOf(int index) => _rows[index].Chapter > 0 ? HomeMain_LectureChapter.Height : HomeMain_LectureGroup.HeightOf(_rows[index]);

    Node IListSource.TemplateOf(int index) => _rows[index].Chapter > 0 ? _chapter : _template;

    void IListSource.Show(int index, Node cell)
    {
        if (_rows[index].Chapter > 0)
            (cell.Get<HomeMain_LectureChapter>() ?? HomeMain_LectureChapter.Create(cell)).Show(_rows[index], _width);
        else
            (cell.Get<HomeMain_LectureGroup>() ?? HomeMain_LectureGroup.Create(cell, _clicked)).Show(_rows[index], _width);
    }
}
