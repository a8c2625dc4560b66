namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Shows how far the child has come in a day: a circle for each lecture, joined by lines.</summary>
internal sealed class HomeMain_CoursesCompleted : Component
{
    public const float Width = (CurriculumList.NumberOfLecturesPerDay * Apart) + 10;

    private const float Apart = 62, CircleSize = 38, EdgeHeight = 12;
    private static readonly Color s_open = Color.Rgb(0xE3DCEF);

    private readonly List<Image> _circles = [], _edges = [];

    public static HomeMain_CoursesCompleted Create(Component parent)
    {
        var marker = parent.Box("Done").Place(Corner.Middle, size: new(Width, TopBar.Height)).Node.Add<HomeMain_CoursesCompleted>();
        marker.Build();
        return marker;
    }

    /// <summary>Colours the finished lectures up to the first that is open.</summary>
    public void Show(HomeMain_ThemeInfo theme, IReadOnlyList<LectureDataInfo> courses)
    {
        var done = courses.TakeWhile(static lecture => lecture.IsCompleted).Count();
        for (var i = 0; i < _circles.Count; i++)
            _circles[i].Color = i < done ? theme.Color : s_open;
        for (var i = 0; i < _edges.Count; i++)
            _edges[i].Color = i + 1 < done ? theme.Accent : s_open;
    }

    private void Build()
    {
        for (var i = 1; i < CurriculumList.NumberOfLecturesPerDay; i++)
            _edges.Add(this.Panel(s_open, name: "Edge").Place(Corner.Middle, new((i - (CurriculumList.NumberOfLecturesPerDay / 2f)) * Apart, 0), new(Apart, EdgeHeight)));
        for (var i = 0; i < CurriculumList.NumberOfLecturesPerDay; i++)
            _circles.Add(this.Panel(s_open, CircleSize / 2, "Circle").Place(Corner.Middle, new((i - ((CurriculumList.NumberOfLecturesPerDay - 1) / 2f)) * Apart, 0), new(CircleSize)));
        foreach (var part in _circles.Concat(_edges))
            part.IsTarget = false;
    }
}
