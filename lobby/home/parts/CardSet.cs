namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Cards in a row or grid. They are made as they are needed, and used again for what the list shows next.</summary>
public sealed class CardSet(Component parent, Vector2 size, Action<SceneDataInfo> clicked)
{
    /// <summary>The size of cards in lists, and the room between them.</summary>
    public static Vector2 StandardSize { get; } = new(302, 292);
    public const float Gap = 35;

    private readonly List<HomeMain_LectureCard> _cards = [];
    private readonly FreePlaces _free = new(parent);

    /// <summary>The cards that show something.</summary>
    public IEnumerable<HomeMain_LectureCard> Shown => _cards.Where(static card => card.Node.IsSwitchedOn);

    public void Show(IReadOnlyList<SceneDataInfo> lectures)
    {
        for (var i = 0; i < lectures.Count; i++)
        {
            if (i == _cards.Count)
                Add();
            _cards[i].Show(lectures[i]);
        }
        for (var i = lectures.Count; i < _cards.Count; i++)
            _cards[i].Hide();
    }

    /// <summary>Shows how much room there still is, when there are so many places.</summary>
    public void KeepFree(int places)
    {
        var taken = Shown.Count();
        _free.Show(taken == 0 ? 0 : Math.Max(0, places - taken), size);
    }

    private void Add()
    {
        var card = HomeMain_LectureCard.Create(parent, size);
        card.Clicks.Subscribe(clicked).AddTo(card);
        _cards.Add(card);
    }
}
