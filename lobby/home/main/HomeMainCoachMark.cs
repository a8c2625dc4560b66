namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// Shows a child who is here for the first time what there is: page by page some parts come out of the dark, and a friend says what
/// they are for. A touch anywhere leads on, and one on a card starts its game.
/// </summary>
public sealed class HomeMainCoachMark : Component
{
    private const int DarkOrder = 10, TimesSaid = 3;
    private const float Darkness = 0.72f, FadeSeconds = 0.3f, Swell = 0.03f, BubbleWidth = 760, BubbleHeight = 190, TextSize = 46, FriendScale = 0.8f, FriendX = -470, SecondsUntilSaidAgain = 12, LowY = -500, MiddleY = 40;

    /// <summary>What comes out of the dark together, and what is said about it.</summary>
    private static readonly (string Text, EDescriptionItemType[] Items)[] s_pages =
    [
        ("CoachToday", [EDescriptionItemType.MiniCurriculumPanel]),
        ("CoachMore", [EDescriptionItemType.FirstCurationPanel, EDescriptionItemType.OverAllButton]),
        ("CoachYou", [EDescriptionItemType.MyPageButton]),
        ("CoachParents", [EDescriptionItemType.ParentButton]),
    ];

    private readonly List<Component> _lifted = [];
    private IReadOnlyDictionary<EDescriptionItemType, UiRect> _items = null!;
    private ScrollView _scroll = null!;
    private Action _done = null!;
    private Canvas _dark = null!, _words = null!;
    private int _page = -1;

    /// <summary>Begins the tour over a view.</summary>
    /// <param name="view">Where it takes place.</param>
    /// <param name="items">The parts that there are; others are left out.</param>
    /// <param name="scroll">The page, which stays at its beginning meanwhile: all parts are there.</param>
    /// <param name="done">Called when the child has seen all.</param>
    public static HomeMainCoachMark Show(HomeMain_View view, IReadOnlyDictionary<EDescriptionItemType, UiRect> items, ScrollView scroll, Action done)
    {
        var tour = Raise(new Node(nameof(HomeMainCoachMark), view.Node), DarkOrder).Fill().Node.Add<HomeMainCoachMark>(tour => (tour._items, tour._scroll, tour._done) = (items, scroll, done));
        tour.Build();
        tour.Next();
        return tour;
    }

    /// <summary>Goes on to the next page, and ends after the last.</summary>
    public void Next()
    {
        PutDown();
        if (_page >= 0)
            HomeMainSoundKey.PlayButtonSound();
        while (++_page < s_pages.Length)
            if (s_pages[_page].Items.Where(_items.ContainsKey).Select(item => _items[item]).ToArray() is [_, ..] items)
            {
                ShowPage(s_pages[_page].Text, items);
                return;
            }
        Node.Destroy();
        _done();
    }

    // Whoever leaves in the middle of it finds everything in its place, and the tour once more.
    protected override void OnDisable()
    {
        PutDown();
        _scroll.Vertical = true;
        Node.Destroy();
    }

    /// <summary>Gives a node an order of its own. Without a caster no touch reaches what is on it.</summary>
    private static Canvas Raise(Node node, int order)
    {
        var root = node.FindAbove<Canvas>()!.Root;
        return node.Add<Canvas>(canvas => (canvas.SortingLayer, canvas.SortingOrder) = (root.SortingLayer, root.SortingOrder + order));
    }

    private void Build()
    {
        (_scroll.Position, _scroll.Vertical) = (new(0, 1), false);
        _dark = Node.Get<Canvas>()!;
        Node.Add<CanvasCaster>();
        var ground = _dark.Panel(Palette.Night.WithAlpha(0), name: "Next").Fill();
        ground.FadeTo(Darkness, FadeSeconds);
        ground.Button(Next).GivesWay = false;
        _words = Raise(new Node("Words", Node), DarkOrder + 2).Fill();
    }

    private void ShowPage(string text, UiRect[] items)
    {
        foreach (var item in items)
        {
            _lifted.Add(Raise(item.Node, DarkOrder + 1));
            if (item.Node.Find<HomeMain_LectureCard>() is not null)
                LetPlay(item.Node);
            item.Node.PunchScale(Swell);
            SetTitle(item.Node, Color.White);
        }
        _words.Node.DestroyChildrenNow();
        // The friend stands where it hides nothing.
        var y = items.Any(static item => item.WorldCorners.Average(static corner => corner.Y) < -100) ? MiddleY : LowY;
        var friend = _words.Friend(Cast.Bimo, "idle", Corner.Middle, new(FriendX, y), FriendScale);
        var bubble = _words.Panel(Color.White, 56, "Bubble").Place(Corner.Middle, new(110, y + 170), new(BubbleWidth, BubbleHeight));
        (bubble.HasShadow, bubble.IsTarget) = (true, false);
        bubble.Text(Game.Locales.Text(text)).Fill(44, 16, 44, 16).Style = new() { Font = Fonts.Bold, Size = TextSize, Color = UiNodes.Ink, Shrinks = true };
        PopupCanvas.Pop(bubble);
        Speak(friend, text).Forget();
    }

    /// <summary>The cards in the light answer to a touch, and what lies between them leads on as everything does.</summary>
    private void LetPlay(Node panel)
    {
        _lifted.Add(panel.Add<CanvasCaster>());
        var ground = panel.Add<Button>(static ground => ground.GivesWay = false);
        ground.Clicks.Subscribe(_ => Next()).AddTo(ground);
        _lifted.Add(ground);
    }

    /// <summary>Whoever waits hears it again, but not for ever: perhaps nobody is there any more.</summary>
    private static async Task Speak(SkeletonGraphic friend, string text)
    {
        var line = await friend.Game.Speech(text);
        for (var i = 0; i < TimesSaid && friend.Alive(); i++)
        {
            SoundManager.Instance.PlayNar(line);
            friend.State.Set(0, "talk", loop: true);
            await Wait.RealSeconds(line.Length, friend.Lifetime.Token);
            friend.State.Set(0, "idle", loop: true);
            await Wait.RealSeconds(SecondsUntilSaidAgain, friend.Lifetime.Token);
        }
    }

    /// <summary>In the dark a title has to be light.</summary>
    private static void SetTitle(Node item, Color color)
    {
        if (item.Get<HomeMain_LectureListPanel>() is { } panel)
            panel.TitleTextColor = color;
    }

    private void PutDown()
    {
        // The canvas goes last: others on its node stand on it.
        foreach (var part in Enumerable.Reverse(_lifted).Where(static part => part.Alive()))
        {
            SetTitle(part.Node, UiNodes.Ink);
            part.Destroy();
        }
        _lifted.Clear();
    }
}
