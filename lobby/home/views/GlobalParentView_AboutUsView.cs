using System.Text.RegularExpressions;
using Tovana.Lobby.ConsentPopup.Scripts;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What parents want to know of the app, and at its end whose pictures and letters it uses.</summary>
internal sealed partial class GlobalParentView_AboutUsView : Component
{
    private const float WideMargin = 300, TabletMargin = 100, HeadSize = 46, TextSize = 36, SmallSize = 20, FriendHeight = 330;
    private readonly List<TextGraphic> _lines = [];
    private ScrollView _scroll = null!;
    private LineLayout _column = null!;

    public static GlobalParentView_AboutUsView Create(Component page)
    {
        var scroll = page.Scroll(cornerRadius: 56, name: "About").Fill();
        var view = scroll.Node.Add<GlobalParentView_AboutUsView>(view => view._scroll = scroll);
        view.Build();
        return view;
    }

    /// <summary>Lines that are too long are hard to read.</summary>
    public void SetMargin(bool isTablet)
    {
        var margin = isTablet ? TabletMargin : WideMargin;
        _column.Padding = new(margin, 60, margin, 50);
        var width = _scroll.Rect.Size.X - (2 * margin);
        foreach (var line in _lines)
            line.Rect.Size = new(width, line.Style.Measure(line.Text, width).Y + 10);
    }

    protected override void OnEnable() => _scroll.Position = new(0, 1);

    private void Build()
    {
        _column = _scroll.Content.Node.Add<LineLayout>(static column => (column.IsVertical, column.FitsHeight, column.Spacing, column.Align) = (true, true, 18, Corner.Top));
        var friends = _column.Box("Friends").Place(Corner.Middle, size: new(900, FriendHeight));
        foreach (var (who, x) in new[] { (Cast.Vezez, -300f), (Cast.Bimo, 0), (Cast.Dozo, 300) })
            TouchedFriend.Create(friends, who, Corner.Bottom, new(x, 10), 0.78f);
        var words = Game.Locales;
        Chapter(words.Text("ParentAbout_0"), words.Text("ParentAbout_1"), words.Text("ParentAbout_8"));
        Chapter(words.Text("ParentAbout_2"), words.Text("ParentAbout_3"));
        Chapter(
            Privacy.Title("ParentAbout_4"),
            [Privacy.Text("ParentAbout_5"), words.Text("Entry_16"), words.Fill("ParentAbout_6", words.Text("ParentChildren")), .. Privacy.Elsewhere(), words.Fill("ParentAbout_7", Game.Files.DataFolder)]);
        var licences = Path.Combine(Installed.Folder, "stock", "licences.txt");
        if (File.Exists(licences))
            Add($"\n{LongLine().Replace(File.ReadAllText(licences), "$1 ")}", new() { Size = SmallSize, Color = UiNodes.Ink.WithAlpha(0.55f), Align = Corner.TopLeft });
    }

    /// <summary>A line that goes on in the next one: how much fits side by side is known only here.</summary>
    [GeneratedRegex(@"^(.{60,}[^\s-])[ \r]*\n(?=[A-Za-z(""])", RegexOptions.Multiline)]
    private static partial Regex LongLine();

    private void Chapter(string title, params string[] paragraphs)
    {
        Add(title, new() { Font = Fonts.Bold, Size = HeadSize, Color = Palette.Violet, Align = Corner.Left });
        foreach (var text in paragraphs)
            Add(text, new() { Size = TextSize, Color = UiNodes.Ink, Align = Corner.TopLeft, LineHeight = 1.35f });
    }

    private void Add(string text, TextStyle style)
    {
        var line = _column.Text(text);
        line.Style = style;
        _lines.Add(line);
    }
}
