namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// A report whose pages have tabs. The child opens one after the other, and each is explained once. Then it turns them as it likes, and closes the
/// report with the button that has come with the last one.
/// </summary>
public sealed class TabReport : Component
{
    private const float Width = 1220, Height = 720, TabWidth = 220, TabHeight = 150, TabY = (Height / 2) + 34, TabStep = 250, Pulled = 16;
    private const float ButtonSize = 150;

    /// <summary>What is heard when the child turns a page.</summary>
    public string tabSound = Mission_SoundKey.c0262_01_waterpop;

    /// <summary>Whether the child can go back to a page that it has read before it has read all. Else only the next tab leads on till then.</summary>
    public bool turnsBack;

    private FilmButtons _buttons = null!;
    private List<Node> _tabs = [];
    private Node _close = null!;
    private int _read;

    /// <summary>What stands on them is built by the scene, around the middle of the report.</summary>
    public IReadOnlyList<Node> Pages { get; private set; } = [];

    /// <param name="order">The report takes this one, the one below it and the three above it; what stands on the pages lies over them.</param>
    /// <param name="tabs">What each page is about, and its colour.</param>
    public static TabReport Add(Node parent, Vector2 at, int order, params IReadOnlyList<(Picture Icon, Color Color)> tabs)
    {
        var node = new Node("report", parent) { LocalPosition = new(at, 0), IsSwitchedOn = false };
        return node.Add<TabReport>(own =>
        {
            node.Picture(OverFilms.Dusk, -at, order: order - 1);
            own._buttons = node.Add<FilmButtons>(static buttons => buttons.sound = "");
            own._tabs = [.. tabs.Select((tab, i) => node.Picture(Tab(tab.Icon, tab.Color), new((i - ((tabs.Count - 1) / 2f)) * TabStep, TabY), order: order).Node)];
            own.Pages = [.. tabs.Select(tab =>
            {
                var page = new Node("page", node);
                page.Picture(Sheet(tab.Color), default, order: order + 1);
                return page;
            })];
            own._close = node.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), new((Width - ButtonSize) / 2 - 30, (ButtonSize - Height) / 2 + 30), order: order + 3).Node;
            own._close.Area(new(ButtonSize));
            own._close.IsSwitchedOn = false;
        });
    }

    /// <summary>Each further tab comes when it is asked for.</summary>
    public void HoldBackTabs()
    {
        foreach (var tab in _tabs.Skip(1))
            tab.IsSwitchedOn = false;
    }

    /// <summary>Opens at the first page, and ends when the child presses the last button. The report is still seen then: what comes next covers or hides it.</summary>
    /// <param name="show">
    /// Is told which page has opened, and whether it is new to the child. Its last line asks for the next tab, or for the button that closes the report: that
    /// comes when this ends, so that it needn't wait for the end of the line.
    /// </param>
    /// <param name="task">The key of the line for whoever has read all, and waits.</param>
    public async Task Read(Func<int, bool, Task> show, string task, CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        Node.PopUp();
        for (var page = 0; page >= 0;)
        {
            Turn(page);
            var isNew = page == _read;
            var shown = show(page, isNew);
            // Whoever knows it already can turn the page meanwhile.
            if (isNew)
            {
                await shown;
                _read++;
            }
            else
                shown.Forget();
            var isRead = _read == Pages.Count;
            Offer(isRead ? _close : _tabs[_read]);
            var others = _tabs.Except([_tabs[page]]);
            var pressed = await (isRead
                ? _buttons.GoOn(task, token, [_close, .. others])
                : _buttons.Press(SoundLoader.LastLine, isNew, token, [_tabs[_read], .. turnsBack ? others.Intersect(_tabs.Take(_read)) : []]));
            page = _tabs.IndexOf(pressed);
            SoundLoader.PlaySfxFromKey(page < 0 ? Mission_SoundKey.c0262_01_waterpop : tabSound);
        }
        _close.IsSwitchedOn = false;
    }

    private static void Offer(Node button)
    {
        if (button.IsSwitchedOn)
            return;
        button.IsSwitchedOn = true;
        button.PopUp();
    }

    private void Turn(int open)
    {
        foreach (var (i, page) in Pages.Index())
        {
            page.IsSwitchedOn = i == open;
            _tabs[i].LocalPosition = new(_tabs[i].LocalPosition.X, TabY + (i == open ? Pulled : 0), 0);
        }
    }

    private static Picture Sheet(Color color) => Picture.Draw($"page of a report {color}", Width + 40, Height + 40, p =>
    {
        var sheet = Craft.Box(0, 0, Width, Height, 44);
        p.Lift(sheet);
        p.Solid(sheet, color, 12);
        p.Fill(Craft.Box(0, 4, Width - 36, Height - 44, 30), Color.Lerp(color, Color.White, 0.82f));
    });

    private static Picture Tab(Picture icon, Color color) => Picture.Draw($"tab with {icon.Name} {color}", TabWidth + 10, TabHeight + 10, p =>
    {
        p.Solid(Craft.Box(0, 0, TabWidth, TabHeight, 34), color, 10);
        p.Fill(Craft.Box(0, 16, TabWidth - 60, 92, 26), Color.White.WithAlpha(0.9f));
        p.Draw(icon, Rect.Around(new(0, 16), icon.Size * (80 / MathF.Max(icon.Size.X / 1.7f, icon.Size.Y))));
    });
}
