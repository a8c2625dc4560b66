namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Pictures of the child in a grid. Their frames are used again.</summary>
internal sealed class CourseWorkSet(GridLayout grid, Action<CourseWorkInfoNTexture2DPair> clicked)
{
    private readonly List<CourseWorkCard> _cards = [];
    private readonly FreePlaces _free = new(grid);

    public void Show(IReadOnlyList<CourseWorkInfoNTexture2DPair> works)
    {
        for (var i = 0; i < Math.Max(works.Count, _cards.Count); i++)
        {
            if (i == _cards.Count)
                _cards.Add(CourseWorkCard.Create(grid, clicked));
            _cards[i].Node.IsSwitchedOn = i < works.Count;
            if (i < works.Count)
                _cards[i].SetUp(works[i], grid.Cell);
        }
        _free.Show(works.Count == 0 ? 0 : Math.Max(0, grid.Columns - works.Count), grid.Cell);
    }
}
