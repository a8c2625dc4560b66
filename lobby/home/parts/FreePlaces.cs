namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Pale frames behind the last card of a row: there is room for more.</summary>
internal sealed class FreePlaces(Component parent)
{
    private const float Radius = 32, Opacity = 0.45f;

    private readonly List<Image> _frames = [];

    public void Show(int count, Vector2 size)
    {
        for (var i = 0; i < Math.Max(count, _frames.Count); i++)
        {
            if (i == _frames.Count)
            {
                _frames.Add(parent.Panel(Color.White.WithAlpha(Opacity), Radius, "FreePlace"));
                _frames[i].IsTarget = false;
            }
            _frames[i].Rect.Size = size;
            _frames[i].Node.SiblingIndex = -1;
            _frames[i].Node.IsSwitchedOn = i < count;
        }
    }
}
