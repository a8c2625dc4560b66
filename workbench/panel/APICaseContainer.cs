/*
 * Builds a field for each entry of s_requests and passes what is typed on to APIVersion.Try.
 * Fields are added in the order of s_requests, so a field and its request share an index, which
 * Tell relies on. _isDetail holds the mode: Show brings button and fields in line with it, and
 * Tell runs after each change of text or mode.
 */
namespace Tovana.SchoolDebug.Panel;

/// <summary>A page beside the panel, on which one types the version of the data that each request asks a server for: one for all, or one each.</summary>
internal sealed class APICaseContainer : Component
{
    private const float Left = 692, Top = 16, Edge = 16, Gap = 10, TextSize = 24;

    private static readonly Vector2 s_size = new(480, 775);

    private static readonly (string Name, string Request)[] s_requests =
    [
        ("list of the road", nameof(APIVersion.GetCurriculumAPI)),
        ("record of a lecture on the road", nameof(APIVersion.PostCurriculumProgressAPI)),
        ("list of all lectures", nameof(APIVersion.GetOverallAPI)),
        ("record of any other lecture", nameof(APIVersion.PostOverallProgressAPI)),
        ("list of groups", nameof(APIVersion.GetOverallSubCategoryAPI)),
    ];

    private readonly List<TextField> _fields = [];
    private TextGraphic _change = null!;
    private bool _isDetail;

    public static APICaseContainer AddTo(Canvas canvas)
    {
        var page = canvas.Panel(Palette.Paper, 24, "Versions").Place(Corner.TopLeft, new(Left + (s_size.X / 2), -Top - (s_size.Y / 2)), s_size);
        page.HasShadow = true;
        var column = page.Column(Gap).Fill(Edge, Edge, Edge, Edge);
        (column.FillsAcross, column.Align) = (true, new(0.5f, 1));
        var own = page.Node.Add<APICaseContainer>();
        own._change = column.ToolButton("a version for each", own.ChangeType).Node.Find<TextGraphic>()!;
        foreach (var (name, _) in s_requests)
        {
            column.Text(name, TextSize).Rect.Size = new(0, TextSize * 1.3f);
            var field = column.TextField(Palette.Violet, name: name);
            field.Changes.Subscribe(_ => own.Tell()).AddTo(own);
            own._fields.Add(field);
        }
        own.Show();
        page.Node.IsSwitchedOn = false;
        return own;
    }

    private void ChangeType()
    {
        _isDetail = !_isDetail;
        Show();
        Tell();
    }

    private void Show()
    {
        // The button names the mode that a click leads to, not the present one.
        _change.Text = _isDetail ? "one version for all" : "a version for each";
        // The first field stays open in both modes, since it holds the version for all when
        // _isDetail is false.
        foreach (var field in _fields.Skip(1))
            field.Interactable = _isDetail;
    }

    private void Tell()
    {
        // Goes through all requests each time, so a change of mode leaves no old version behind.
        // With 2 in the first field and 3 in the second, the second request gets 2 in common mode
        // and 3 in detail.
        foreach (var (i, (_, request)) in s_requests.Index())
            APIVersion.Try(request, _fields[_isDetail ? i : 0].Text.Trim());
    }
}
